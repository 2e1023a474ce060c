/*
 * Declares group 5005's two skills, a shot followed by a step back and a healing prayer whose
 * pulses are timed by the skill's class.
 */
namespace Vitrail.Tables;

/// <summary>Stays back, flicks a slow flame and heals her side in three pulses. A hard hit ends the prayer.</summary>
public sealed class CandleSisterMoves() : FoeMoves(5005)
{
    private const int FirstPulse = 24, PulseInterval = 20, Pulses = 3;
    private static readonly Shot Flame = new("Drowned/CandleFlame", Speed: 6) { X = 1, Y = 0.9, Radius = 0.25, EndEffect = "Drowned/NoteBurst" };

    protected override void Declare()
    {
        // The class's window, frames 30 to 40, is the same as that of the backward lunge, which
        // starts after the shot at 20.
        Skill(1).Class<Character5005Skill1>(new Character5005Skill1.Info { fromFrame = 30, toFrame = 40 }).Clip("Flick", 46).Warn(2)
            .Sound(20, "Flame1", volume: 0.6).Shoot(20, Flame, Impact.Light).Lunge(30, -1, frames: 10);

        // The filters drop herself, enemies and the dead, so OnEnemy below does not reach foes
        // here.
        var pulses = new Character5005Skill2.Info
        {
            activeFrame = FirstPulse, count = Pulses, interval = Units.Seconds(PulseInterval), radius = 6,
            filters = [nameof(FindingFilter.ExcludeMe), nameof(FindingFilter.ExcludeEnemies), nameof(FindingFilter.ExcludeDead)],
        };
        var prayer = Skill(2).Class<Character5005Skill2>(pulses).Clip("Pray", 90).Sound(2, "Chant", volume: 0.6)
            .OnEnemy(When.Manual(), Modifiers.Healing(0.12, shown: 0.6f).Showing("Heal", seconds: 0.6f));
        // Only shows the pulses, at frames 24, 44 and 64; the class does the healing from the same
        // constants.
        for (var frame = FirstPulse; frame < FirstPulse + Pulses * PulseInterval; frame += PulseInterval)
            prayer.Effect(frame, "Drowned/Blessing", y: 1.6).Sound(frame, "Heal", volume: 0.4);
    }
}
