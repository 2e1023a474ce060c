namespace Vitrail.Battle;

/// <summary>Ends only when its modifier ends it.</summary>
public sealed class UnpredictableDurationLifetime : Lifetime
{
    public override LifetimeType ShowType() => LifetimeType.Unpredictable;
}
