namespace Vitrail.Battle;

/// <summary>The attack, jump or dash button: it sounds and flashes when it is pressed.</summary>
public class ActionButton(EffectType clickEffect) : Component
{
    public const int EffectDepthOffset = 8;

    private SceneObject? fxClickButton;

    public Button Button => Get<Button>()!;

    protected override void OnCreated()
    {
        fxClickButton = clickEffect.Instantiate(Owner, EffectDepthOffset, updateRenderqueue: true);
        Button.Pressed += OnPressed;
    }

    private void OnPressed(bool isDown)
    {
        if (!isDown)
            return;
        SoundManager.instance.PlaySfx(Sfx.ClickSkill);
        fxClickButton.PlayFx();
    }
}
