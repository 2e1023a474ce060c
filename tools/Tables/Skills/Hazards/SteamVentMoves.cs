namespace Vitrail.Tables;

/// <summary>Its lid rattles, then a jet too high to jump launches any hero standing on it. It cannot be broken.</summary>
public sealed class SteamVentMoves() : FoeMoves(4005)
{
    private const int Jet = 26, JetFrames = 16;

    protected override void Declare()
    {
        Passive(1).Self(0, OutOfReach());
        Skill(1).Clip("Erupt", 60).Warn(2).MarkGround(2, -1, 1, frames: Jet + JetFrames).EffectOn(2, "Bosses/Steam", "Head_M", Jet).Sound(4, "Steam2", volume: 0.4)
            .Effect(Jet - 1, "Foes/SteamJet", y: 0.5).Sound(Jet - 1, "Steam1", volume: 0.7).Hit(Jet, Area.Around(0.55, height: 3.6), Impact.Launch with { HitStop = 0 }, frames: JetFrames);
    }
}
