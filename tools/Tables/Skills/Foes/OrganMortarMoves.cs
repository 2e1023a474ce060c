namespace Vitrail.Tables;

/// <summary>Lobs notes onto marked ground, far ahead or around itself, and a chord that bursts in the air. Nothing stops a volley.</summary>
public sealed class OrganMortarMoves() : FoeMoves(5006)
{
    private const int FirstNote = 20, NoteInterval = 6, Notes = 3, Flight = 48;
    private const int ChordStart = 26, ChordFlight = 32, Fall = 26;

    private static readonly Shot Note = new("Drowned/Note", Speed: 11.5) { X = 0.3, Y = 1.9, Gravity = 16, Frames = Flight + 4, EndEffect = "Drowned/NoteBurst" };

    protected override void Declare()
    {
        Volley(Skill(1), new() { from = 69, to = 81, density = Notes }, from: 3.6, to: 7.2);
        Volley(Skill(1, level: 2), new() { from = 85, to = 102, density = Notes }, from: -2.2, to: 2.4);

        var burst = new Character5006Skill2.Info
        {
            main = Emitter(ChordStart, count: 1, new() { from = 68, to = 69, density = 1 }),
            sub = new() { count = 4, launchAngle = new() { from = 30, to = 190, density = 4 } },
        };
        Skill(2).Class<Character5006Skill2>(burst).Clip("Chord", 56).Warn(2).Sound(2, "Horn", volume: 0.4).MarkGround(2, 2.9, 6.9, frames: ChordStart + ChordFlight + Fall)
            .Sound(ChordStart, "Mortar2").Shoot(When.Manual("main"), Note with { Effect = "Drowned/Chord", Frames = ChordFlight }, Impact.Heavy, damage: 1)
            .Shoot(When.Manual("sub"), Note with { Speed = 2.4, Frames = Fall + 4 }, Impact.Light, damage: 0.8).Sound(ChordStart + ChordFlight, "BellToll2", volume: 0.4);
    }

    private static void Volley(SkillBuilder skill, Character5006Skill1.LaunchAngle angles, double from, double to)
    {
        skill.Class<Character5006Skill1>(new Character5006Skill1.Info { emitter = Emitter(FirstNote, Notes, angles) }).Clip("Volley", 56).Warn(2)
            .MarkGround(FirstNote, from, to, frames: (Notes - 1) * NoteInterval + Flight).Shoot(When.Manual(), Note, Impact.Light, damage: 0.8);
        for (var note = 0; note < Notes; note++) skill.Sound(FirstNote + note * NoteInterval, "Mortar1", volume: 0.6);
    }

    private static Character5006Skill1.Emitter Emitter(int frame, int count, Character5006Skill1.LaunchAngle angles) =>
        new() { activeFrame = frame, pool = new() { patterns = [new() { count = count, interval = Units.Seconds(NoteInterval), launchAngle = angles }] } };
}
