namespace Vitrail.Tables;

/// <summary>Runs over and sends a low wave to either side, which slows a hero who does not jump it. It can be broken.</summary>
public sealed class OldFontMoves() : FoeMoves(5008)
{
    private const int Spill = 25;

    private static readonly Shot Ripple = new("Drowned/Ripple", Speed: 4.5) { X = 0.5, Y = 0.32, Radius = 0.26, Frames = 28, MaxVictims = null, EndEffect = "Drowned/Splash" };

    protected override void Declare()
    {
        var soak = Impact.Graze.Plus(new MoveSpeedModifierConfig { percentage = -0.4f, duration = 2 });
        Skill(1).Clip("Flare", 44).Warn(2).Sound(2, "Splash2", volume: 0.4).MarkGround(2, -1, 1, frames: Spill)
            .Sound(Spill, "Splash1").Effect(Spill, "Drowned/Splash", y: 1.3)
            .Shoot(Spill, Ripple, soak, damage: 1).Shoot(Spill, Ripple with { X = -Ripple.X, Angle = 180 }, soak, damage: 1);
    }
}
