namespace Vitrail.Tables;

/// <summary>Plain skills that keep a creature playable until it has its own. Searching for "Placeholder" lists what is left to make.</summary>
public static class Placeholders
{
    /// <summary>Does nothing.</summary>
    public static SkillBuilder Placeholder(this SkillBuilder skill) => skill;

    public static SkillBuilder PlaceholderBlow(this SkillBuilder skill, double reach) =>
        skill.Clip(AnimationName.ATTACK1, 36).Warn(1, "Root_M").Swing(17, Arc.Down(reach), Impact.Light);

    /// <summary>For something that does not turn.</summary>
    public static SkillBuilder PlaceholderBurst(this SkillBuilder skill, double reach) =>
        skill.Clip(AnimationName.ATTACK1, 36).Warn(1, "Root_M").MarkGround(1, -reach, reach, frames: 16).Swing(17, Arc.Around(reach), Impact.Light);

    public static SkillBuilder PlaceholderShot(this SkillBuilder skill, double angle = 0) =>
        skill.Clip(AnimationName.ATTACK1, 36).Warn(1, "Root_M").Sound(17, "Shot1").Shoot(17, new("Orb", Speed: 8) { Angle = angle, EndEffect = "PickUp" }, Impact.Light);

    public static SkillBuilder PlaceholderPetBlow(this SkillBuilder skill, double reach) => skill.Clip(AnimationName.ATTACK1, 20).Swing(6, Arc.Down(reach), Impact.Light);

    public static SkillBuilder PlaceholderPetShot(this SkillBuilder skill) =>
        skill.Clip(AnimationName.ATTACK1, 20).Sound(6, "Shot2").Shoot(6, new("Orb", Speed: 12) { Y = 0.6, EndEffect = "PickUp" }, Impact.Light);
}
