namespace Vitrail.Battle;

/// <summary>Shows on its label how many hits have landed without a long pause.</summary>
public sealed class HitCount : Component
{
    private const float RetainSeconds = 1.5f;

    private int count;
    private float elapsed;

    public void Count()
    {
        elapsed = 0;
        Show(count + 1);
    }

    protected override void OnCreated() => Show(0);

    protected override void OnFrame()
    {
        elapsed += Clock.Delta;
        if (count > 0 && elapsed >= RetainSeconds)
            Show(0);
    }

    private void Show(int value) => Get<Label>()!.Text = $"{count = value:00}";
}
