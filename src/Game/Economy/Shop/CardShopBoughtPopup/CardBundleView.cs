namespace Vitrail.Economy;

/// <summary>The closed pack. It trembles ever harder while the window behind it climbs through the rarities to the best one inside.</summary>
public sealed class CardBundleView : Component
{
    private const float FanDegrees = 12,
        MaxTrembleDegrees = 7,
        TrembleSpeed = 55;

    [Child]
    private readonly SceneObject cardBundle;

    [Child]
    private readonly SceneObject window;

    private Rarity? shown;

    public void Show(bool isSingle)
    {
        cardBundle.Active = window.Active = true;
        window.Get<Shape>()!.Alpha = 1;
        var stack = cardBundle.Children;
        for (var i = 0; i < stack.Count; i++)
        {
            var fromTop = stack.Count - 1 - i;
            stack[i].Active = fromTop == 0 || !isSingle;
            stack[i].Transform.LocalEuler = new(
                0,
                0,
                fromTop == 0 ? 0
                    : fromTop % 2 == 0 ? FanDegrees
                    : -FanDegrees
            );
        }
    }

    /// <param name="progress">From 0 to 1.</param>
    public void Charge(float progress, Rarity best)
    {
        var scale = Easing.EaseOutBack.Evaluate(MathF.Min(1, progress * 4)) * (1.1f + 0.4f * progress);
        cardBundle.Transform.LocalScale = Vector3.One * scale;
        cardBundle.Transform.LocalEuler = new(0, 0, MathF.Sin(progress * TrembleSpeed) * MaxTrembleDegrees * progress * progress);
        Tint((Rarity)Math.Min((int)best, 1 + (int)(progress * (int)Rarity.Legendary)));
    }

    /// <summary>The window stays behind the cards, dimmed so that they are easy to read.</summary>
    public void Burst(Rarity best)
    {
        Tint(best);
        cardBundle.Active = false;
        window.Get<Shape>()!.Alpha = 0.3f;
    }

    private void Tint(Rarity rarity)
    {
        if (rarity == shown)
            return;
        shown = rarity;
        Kit.TintRose(window, Look.Rarity((int)rarity));
        window.Transform.LocalScale = Vector3.One * 1.08f;
        TweenScale.Begin(window, 0.2f, Vector3.One);
    }
}
