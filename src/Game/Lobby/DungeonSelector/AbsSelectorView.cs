using System.Globalization;

namespace Vitrail.Lobby;

/// <summary>A developer screen with a way back to the hub and a button that enters a battle.</summary>
public abstract class AbsSelectorView : View
{
    /// <summary>Enough for some retries.</summary>
    private const int Stamina = 60;

    [Child]
    private readonly Button btn_back;

    [Child]
    private readonly Button btn_enter;

    [Inject]
    protected ConfigManager ConfigManager { get; private set; }

    [Inject]
    protected ShowTooltipPopupSignal ShowTooltipPopupSignal { get; private set; }

    [Inject]
    private InjectMainCharacterDataSignal InjectMainCharacterDataSignal { get; set; }

    [Inject]
    private SceneLoader SceneLoader { get; set; }

    /// <summary>Null unless the text is a whole number.</summary>
    public static int? NumberIn(TextInput input) => int.TryParse(input.Text, CultureInfo.InvariantCulture, out var number) ? number : null;

    protected override void OnCreated()
    {
        base.OnCreated();
        HubSceneLogic.Link(btn_back, PromiseSceneManager.HUB);
        btn_enter.Clicked += () =>
        {
            if (!SceneLoader.IsLoading)
                EnterMap();
        };
    }

    protected abstract void EnterMap();

    /// <summary>Makes a test hero the current one, of a player who is never saved.</summary>
    protected void BindHero(MainCharacterData hero)
    {
        hero.StaminaKeyData.AddKey(Stamina);
        GameContext.First.InjectionBinder.BindUnsavedPlayer(hero);
        InjectMainCharacterDataSignal.Dispatch(hero);
    }
}
