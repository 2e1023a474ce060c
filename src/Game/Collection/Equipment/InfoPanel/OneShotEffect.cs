namespace Vitrail.Collection;

/// <summary>An effect in the middle of a widget. It is created at its first play and stops after a second, even if it loops.</summary>
public sealed class OneShotEffect(string path, float scale = 1, bool isBehindFigures = false) : Component
{
    public const string UpgradeSuccessful = "Effect/Effect_UI/Prefab/Upgrade_Evolve/UpgradeSuccessful",
        Sparkle = "Effect/Effect_UI/Common/Sparkle";

    private const float Seconds = 1;

    private SceneObject? effect;
    private float secondsLeft;

    public void Play()
    {
        if (!Owner.ActiveInScene || (effect ??= WidgetEffects.Create(Owner, path, scale, isBehindFigures)) == null)
            return;
        effect.PlayFx();
        secondsLeft = Seconds;
    }

    protected override void OnFrame()
    {
        if (secondsLeft > 0 && (secondsLeft -= Clock.Delta) <= 0)
            effect.StopFx();
    }
}
