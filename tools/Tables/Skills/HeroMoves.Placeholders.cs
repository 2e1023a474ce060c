namespace Vitrail.Tables;

public abstract partial class HeroMoves
{
    /// <summary>The clips that all bipeds share, by style, each with the frame of its hit, its length and its slash.</summary>
    private static readonly (string Clip, int Hit, int Frames, Arc Arc)[][] SharedCombos =
    [
        [("Attack1", 5, 14, Arc.Down(2.1)), ("Attack2", 5, 14, Arc.Up(2.1)), ("Attack1", 5, 14, Arc.Down(2.1)), ("Attack3", 9, 18, Arc.Down(2.2)), ("Attack2", 5, 16, Arc.Up(2.2))],
        [("Attack1_2", 5, 14, Arc.Thrust(3)), ("Attack2_2", 5, 14, Arc.Up(2.8)), ("Attack1_2", 5, 14, Arc.Thrust(3)), ("Attack3_2", 9, 20, Arc.Thrust(3.3))],
        [("Attack1_3", 9, 22, Arc.Up(2.7)), ("Attack2_3", 10, 24, Arc.Down(2.7)), ("Attack3_3", 15, 30, Arc.Down(2.8))],
    ];

    /// <summary>Ground, air, dash and charge attacks on the shared clips, for a style that has none of its own yet.</summary>
    protected void PlaceholderAttacks(Style style, bool hasDashAttack = true)
    {
        var combo = SharedCombos[(int)style - 1];
        var suffix = style == Style.Curved ? "" : $"_{(int)style}";
        var last = style switch { Style.Curved => Impact.Launch, Style.Straight => Impact.Blast, _ => Impact.Heavy.KnockingDown() };
        foreach (var (index, (clip, hit, frames, arc)) in combo.Index())
        {
            var isLast = index == combo.Length - 1;
            Combo(style, index + 1).Clip(clip, frames).Chain(isLast ? frames - 2 : hit + 3).Lunge(hit - 3, 0.4).Swing(hit, arc, isLast ? last : Impact.Light);
        }
        for (var number = 1; number <= 3; number++)
            AirAttack(style, number).Clip($"JumpAttack1{suffix}", 13).Chain(9).Hover(0, 10).Swing(5, Arc.Down(combo[0].Arc.Reach), number == 3 ? Impact.Heavy.Slamming() : Impact.Light);
        if (hasDashAttack) DashAttack(style).Clip($"DashAttack{suffix}", 16).Chain(10).Lunge(0, 1.5, frames: 5).Swing(5, combo[0].Arc, Impact.Heavy);
        ChargeAttack(style).Clip(combo[^1].Clip, combo[^1].Frames).Armor(0, combo[^1].Frames).Swing(combo[^1].Hit, combo[^1].Arc, Impact.Blast);
    }
}
