namespace Vitrail.Player;

/// <summary>The light behind a level-up, which also keeps the player from closing the popup by accident while it opens.</summary>
public sealed class LevelUpLight : Component
{
    /// <summary>Among the widgets of the popup's panel; its mask lies below.</summary>
    public const int Depth = -1;

    private const float MaxLockedSeconds = 1.1f;

    private SceneObject? effect;
    private float effectSeconds;

    /// <param name="closing">Can be pressed once the light has spread.</param>
    public void Play(Button closing)
    {
        effect.PlayFx();
        Tasks.Run(Hold(closing), owner: this);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        effect = EffectType.HeroLevelUp.Instantiate(Owner, 0, updateRenderqueue: false);
        if (effect != null)
            InPanel.Attach(effect, depth: Depth);
        effectSeconds = effect.GetFxDuration();
        Log.Info($"Time VFX = {effectSeconds}");
    }

    private IEnumerator<Wait> Hold(Button closing)
    {
        closing.CanBePressed = false;
        yield return Wait.RealSeconds(MathF.Min(MaxLockedSeconds, effectSeconds));
        closing.CanBePressed = true;
    }
}
