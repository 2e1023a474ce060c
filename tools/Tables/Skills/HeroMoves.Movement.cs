namespace Vitrail.Tables;

public abstract partial class HeroMoves
{
    private const double DashDistance = 3.8;
    private const int DashFrames = 8, DashImmunityFrames = 6;

    /// <summary>A jump at frame 0 starts before its class can make it one that the player steers.</summary>
    private const double TakeOff = 0.1;

    /// <summary>Longer than any fall, so that the landing is still shown.</summary>
    private const int AirFrames = 90;

    /// <summary>The hero is bound a little longer than immune, so that one dash after another is not endless safety.</summary>
    protected SkillBuilder Dash(int level = 1, string clip = AnimationName.DASH) => Dashing(Add(SkillCategory.Dash, 1, level), clip, DashDistance).Class<DashSkill>().Effect(0, "DustDash");

    protected SkillBuilder AirDash(int level = 1, string clip = AnimationName.DASH) =>
        Landing(Dashing(Add(SkillCategory.AirDash, 1, level), clip, DashDistance * 0.85)).Class<AirDashSkill>(new AirDashSkill.Info { eventId = LandingEvent });

    private static SkillBuilder Landing(SkillBuilder skill) =>
        skill.Effect(When.Event(LandingEvent), "DustLand").Sound(When.Event(LandingEvent), "Land1", volume: 0.5).Lasts(AirFrames);

    private void DeclareMovement()
    {
        for (var level = 1; level <= (HasStances ? Styles.Length : 1); level++)
        {
            Run(Hero.Speed, level: level, stepFrames: 7);
            Dash(level);
            AirDash(level);
        }
        Run(Hero.Speed, stepFrames: 7, category: SkillCategory.MoveBackward);
        Jump(SkillCategory.Jump, 1, AnimationName.JUMP, height: 2.5).Effect(0, "DustRun").Sound(0, "Jump1", volume: 0.6);
        Jump(SkillCategory.Jump, 2, AnimationName.JUMP_2, height: 2).Effect(0, "DustLand").Sound(0, "Jump2", volume: 0.6);
        Jump(SkillCategory.SuperJump, 1, AnimationName.JUMP, height: 2.5).Effect(0, "DustRun").Sound(0, "Jump1", volume: 0.6);
        Landing(Add(SkillCategory.Fall)).Class<FallSkill>(new AirDashSkill.Info { eventId = LandingEvent });
    }

    private SkillBuilder Dashing(SkillBuilder skill, string clip, double distance) => skill.Clip(clip, DashFrames + 1)
        .Lunge(0, distance, DashFrames).Immune(0, DashImmunityFrames).Afterimages(Hero.Folder, clip, DashFrames - 2).Sound(0, "Dash1", volume: 0.7);

    private SkillBuilder Jump(SkillCategory category, int number, string clip, double height) => Landing(Add(category, number).Class<JumpSkill>().Clip(clip, 0)
        .Leap(TakeOff, height, distance: 0, up: 10, down: 9, landingEvent: LandingEvent).Adjust<JumpAction>(jump => jump.jumpChargeToConsume = 1));
}
