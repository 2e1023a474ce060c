namespace Vitrail.Tables;

/// <summary>Every hit sends it to the hero's other side. Its wail can be jumped, but a second Echo repeats it.</summary>
public sealed class EchoMoves() : FoeMoves(6008)
{
    private const int Scream = 22;
    private const int Vanished = 1;

    private static readonly Shot Wail = new("Foes/Wail", Speed: 5.5) { X = 0.7, Y = 0.95, Radius = 0.4, Frames = 36 };

    public override string Color => "ff6ad8";

    protected override void Declare()
    {
        Attack().Clip("Rake", 40).Warn(2).Lunge(17, 0.6).Swing(19, Arc.Down(1.6), Impact.Light);

        // The scream keeps asking for the recoil, which overwrites any call that reaches this Echo and so ends the exchange.
        var recoil = Skill(2).Clip(AnimationName.IDLE, 10).Lunge(0, -0.8, frames: 9);
        Skill(3).Class<Character6008Skill3>(new ScreamSkill.Info { screamAt = 10, allyRadius = 8, skillId = recoil.Id.StringValue })
            .Clip("Scream", 52).FaceEnemy(0).Warn(2).Sound(Scream, "Curse1", volume: 0.6).Shoot(Scream, Wail, Impact.Light);

        var blink = new TeleportAction.AroundTargetMode
        {
            row = 1, column = 2, size = new(10, 1), relativePos = new(0, 0.5f), targetRadius = 4, blacklistRadius = 2, ground = true,
            invisible = true, duration = 0.25f, beginEventId = Vanished, dTemplate = AssetPaths.Effect("Foes/Blink"), aTemplate = AssetPaths.Effect("Foes/Blink"),
        };
        Passive(1).Class<Character6008PassiveSkill1>().Do(When.Manual(), new TeleportAction { mode = blink }).Sound(When.Event(Vanished), "Teleport1", volume: 0.5);
    }
}
