namespace Vitrail.Battle;

/// <summary>The pale trail of the health bar that it lies in: it shows what was just lost, then catches up.</summary>
public sealed class SubHpBarView : Component
{
    /// <summary>Keeps the trail's edge hidden behind the bar.</summary>
    private const float Overlap = 0.005f;

    private ProgressBar? target;

    private TweenSlider Tween => Get<TweenSlider>()!;

    /// <summary>For templates: a health bar with its trail. Its fill is "bar".</summary>
    public static SceneObject BuildBar(string name, int width, int height) =>
        BuildBed(name, width, height).With(new ProgressBar()).With(BuildTrail("trail"), BuildFill("bar", Look.Bright(Tone.Red)));

    public static SceneObject BuildBed(string name, int width, int height) =>
        new(name, new Shape(new BarForm(Look.Plate, 2.4f, 0.3f), width, height));

    public static SceneObject BuildFill(string name, Color color) => new SceneObject(name, new Shape { Form = new BarForm(color) }).Fill();

    /// <summary>For templates. In a parent without a <see cref="ProgressBar"/> the owner moves it.</summary>
    public static SceneObject BuildTrail(string name) =>
        new SceneObject(name, new ProgressBar(), new TweenSlider { Duration = 0.5f, Delay = 0.2f }, new SubHpBarView())
            .Fill()
            .With(new SceneObject("bar", new Shape { Form = new BarForm(Look.Cream, Light: 0.1f) }).Fill());

    public float Value => Tween.Value;

    public void ForceUpdateValue(float value)
    {
        Tween.Stop();
        Tween.Value = value;
    }

    public void UpdateValue(float value)
    {
        (Tween.From, Tween.To) = (Tween.Value, value - Overlap);
        Tween.Restart();
    }

    protected override void OnCreated()
    {
        target = Owner.Parent?.Get<ProgressBar>();
        target?.Changed.Add((float value) => UpdateValue(value));
    }

    protected override void OnActivated()
    {
        if (target != null)
            ForceUpdateValue(target.Value);
    }
}
