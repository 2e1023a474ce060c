namespace Vitrail.Battle;

/// <summary>The ground that is marked for an area attack.</summary>
public static class MarkedGround
{
    /// <summary>The effect that marks one unit.</summary>
    public const string Mark = "WarningMark";

    private const float HalfMark = 0.5f,
        HalfHero = 0.4f;

    /// <summary>Whether a hero at this place would stand on it.</summary>
    public static bool Covers(float x)
    {
        foreach (var effect in SimplePoolVfx.Instance.Owner.Children)
            if (effect is { Active: true, Name: Mark } && MathF.Abs(effect.Transform.Position.X - x) < HalfMark + HalfHero)
                return true;
        return false;
    }
}
