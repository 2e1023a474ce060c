namespace Vitrail.Battle.AI;

/// <summary>The box in which a target counts as in range.</summary>
public sealed class AttackRangeInfo
{
    /// <summary>From the combatant's feet to the near corner of the box, towards where it faces.</summary>
    public Vector2 _offset = new(0, -1);

    [EditorLabel("Hit box")]
    public HitBoxInfo _randomValue = new();

    /// <summary>Widens the box by <see cref="offsetX"/> while the timed state lasts.</summary>
    [BeginGroup(hideWhileOff: true)]
    public bool enableOffsetWhenInState;
    public string stateName = BlackboardKey.DEFAULT;

    [EditorLabel("Offset Hit Box X"), EndGroup]
    public RandomValue offsetX = 0;

    private float widening;

    /// <summary>Draws the box for one run of its node.</summary>
    public void OnEnter(AIAgent agent)
    {
        _randomValue.GenerateValue();
        var extra = offsetX.GenerateValue();
        widening = enableOffsetWhenInState && agent.LifeTime <= agent.EndTimeOf(stateName) ? extra : 0;
    }

    public Vector2 GetHitBox() => _randomValue.GetValue() + new Vector2(widening, 0);

    public Vector2 GetOffset() => _offset;

    public bool Contains(Entity self, Entity? target, bool checkInFrontOf, VerticalType verticalType) =>
        BattleUtils.IsTargetInRange(self, target, _offset, GetHitBox(), checkInFrontOf, verticalType);

    public string ToDesc() => $"(Offset {_offset}) ( Hitbox x: {Describe(_randomValue.sizeX)} ; y: {Describe(_randomValue.sizeY)}";

    private static string Describe(RandomValue range) =>
        range.MinValue == range.MaxValue ? $"{range.MinValue}" : $"{range.MinValue}~{range.MaxValue}";
}
