namespace Vitrail.Tables;

/// <summary>Boils when a hero comes near, and burns and slows heroes in it. It can be crossed, but not fought in.</summary>
public sealed class SlagPoolMoves() : FoeMoves(4008)
{
    private const int Boil = 25, BoilFrames = 36;
    private const double Radius = 1.2;

    protected override void Declare()
    {
        var scald = Impact.Graze.Plus(new MoveSpeedModifierConfig { percentage = -0.4f, duration = 1 });
        Passive(1).Self(0, OutOfReach());
        Skill(1).Power(1.2).Clip("Flare", Boil + BoilFrames).Warn(2).Sound(2, "Splash1", volume: 0.5).MarkGround(2, -Radius, Radius, frames: Boil + BoilFrames)
            .Effect(Boil - 1, "Foes/SlagBoil").Sound(Boil, "Flame2", volume: 0.6).Hit(Boil, Area.Around(Radius - 0.1, height: 0.7), scald, frames: BoilFrames, every: 12);
    }
}
