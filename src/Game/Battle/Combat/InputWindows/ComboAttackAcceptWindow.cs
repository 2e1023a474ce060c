namespace Vitrail.Battle;

/// <summary>A window that opens and closes earlier the faster the combatant strikes at the moment.</summary>
public sealed class ComboAttackAcceptWindow(float start, float end, Stats attackSpeed) : AcceptWindow(start, end)
{
    private float startOffset;

    public override float Start() => originalStart / attackSpeed.BakedFloatValue - startOffset;

    public override float End() => end / attackSpeed.BakedFloatValue;

    /// <summary>Opens the window earlier by exactly this much, replacing any previous offset.</summary>
    public override void StartSoonerBy(float value) => startOffset = value;

    public override void ReturnToOriginalValue() => startOffset = 0;
}
