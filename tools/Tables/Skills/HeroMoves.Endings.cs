namespace Vitrail.Tables;

public abstract partial class HeroMoves
{
    private const float PetCooldown = 30;

    /// <summary>Seconds for which an opponent in a duel stands firm once he has read an attack. He can still be thrown.</summary>
    private const float FirmSeconds = 6;

    protected SkillBuilder Victory(Style style, string clip = AnimationName.VICTORY) =>
        Add(SkillCategory.Victory, 1, style).Class<VictorySkill>().Play(0, clip).Effect(8, "LevelUp").Lasts(60);

    /// <summary>One for each boss, and one for each style in the arena.</summary>
    protected IEnumerable<SkillBuilder> FinishMoves() =>
        [.. MonsterCatalog.Bosses.Select(boss => Add(SkillCategory.FinishMove, boss.Group)), .. Styles.Select(style => Add(SkillCategory.FinishMove, 1, style))];

    private void DeclareEntrancesAndExits()
    {
        var firm = new KnockbackWeightModifierConfig { weight = nameof(WeightLevel.Heavy), duration = FirmSeconds }.Iconed(StatusIcons.Guard).Showing("Passives/Firm", FirmSeconds);
        Add(SkillCategory.Spawn).Clip(AnimationName.SPAWN, 12).Class<DuelSkill>().Power(Hero.DuelDamage).Self(When.Event(DuelSkill.ReadEvent), firm).Lasts(Units.WholeBattle);

        // The body stays, because a hero can be resurrected.
        Add(SkillCategory.Die, level: 0).Class<DieSkill>().Clip(AnimationName.DIE, Units.WholeBattle).Sound(0, "HeroFall");
        Add(SkillCategory.Die, level: 1).Class<ExplosiveDieSkill>().Clip(AnimationName.DIE, Units.WholeBattle).Sound(0, "HeroFall").Effect(0, "Shatter");
        // Only the finishing move kills a beaten duellist. It can begin when the channelling ends.
        Add(SkillCategory.GuardBreak).Clip(AnimationName.STUN, Units.WholeBattle).Channels(20).Immune(0, 20).Sound(0, "ShatterLarge1");
        Add(SkillCategory.PetSummon).Costs(new(PetCooldown)).Class<SpawnPetSkill>(new SpawnPetSkill.Info { activeFrame = 8, offset = new(-1.2f, 0) }).Clip("CastUp", 16).Armor(0, 16).Sound(4, "Summon");
        foreach (var style in Styles)
        {
            Victory(style);
            Swap(style).Clip("Attack2", 14).Chain(9).Lunge(2, 0.5).Swing(5, Arc.Up(2.5), Impact.Heavy);
            Swap(style, inAir: true).Clip(AnimationName.JUMP_ATTACK1, 12).Hover(0, 9).Swing(4, Arc.Down(2.5), Impact.Light);
        }
        foreach (var finish in FinishMoves()) finish.Finish();
    }
}
