namespace Vitrail.Tables;

/// <summary>Slow attacks that are easy to avoid and must be: one hit ends life steal and other healing from outside for the battle.</summary>
public sealed class RustPriestMoves() : FoeMoves(9000)
{
    private const float RustSeconds = 6;
    private const int Nails = 3;

    private static readonly Shot Cloud = new("Foes/RustCloud", Speed: 5) { X = 1.3, Y = 0.8, Radius = 0.3, Frames = 48, EndEffect = "Foes/RustBurst" };

    protected override void Declare()
    {
        Remove(SkillCategory.Spawn);
        Spawn(number: 2).Class<Character9000Spawn2>().Lasts(Units.WholeBattle);

        Attack().Clip("Cense", 46).Warn(2, "Censer").Sound(20, "Curse1").Shoot(20, Cloud, Impact.Light.Plus(Rust()));

        var blight = Skill(1).Power(1.3).Clip("Blight", 54).Warn(2, "Censer").Sound(2, "Chant", volume: 0.5).MarkGround(2, 0.6, 0.6 + Nails, frames: 28)
            .Sound(26, "Curse2").Hit(28, new(0.5, 0, 0.4 + Nails, 1.1), Impact.Heavy.Plus(Rust()));
        for (var nail = 0; nail < Nails; nail++) blight.Stand(25 + nail, "Foes/RustNails", 1.1 + nail, 0, frames: 10);
    }

    private static BaseModifierConfig Rust() => Modifiers.Stat(StatsType.DefScale, -0.2, RustSeconds).Showing("Foes/Rusting", RustSeconds);
}
