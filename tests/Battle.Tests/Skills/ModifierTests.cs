/*
 * Checks how a character takes on, ranks, replaces and drops modifiers, and how configurations
 * turn into modifier infos. Scripted modifiers write a note when they start, yield or end; Take
 * returns the notes gathered so far and clears them, so tests call it once after the setup to keep
 * only what follows. The return value of AddModifier tells whether the newcomer took hold as a
 * main modifier rather than as a sub-modifier or not at all.
 */
using Vitrail.Battle.ModifierConfigs;
using Kind = Vitrail.Battle.ModifierConfigs.ModifierType;
using ModifierType = Vitrail.Battle.ModifierType;

namespace Vitrail.Game.Tests.Battle.Skills;

public sealed class ModifierTests : ScriptedBattle
{
    /// <summary>
    /// A false result has two meanings: Stagger still runs below Stun, whereas Immune turns the
    /// newcomer away without a note. Burn counts as main but leaves the state at Stun. The state
    /// "11" is an enum value without a name, which ToString prints as its number.
    /// </summary>
    [Theory]
    [InlineData("Stun", "Knockdown", true, "Knockdown", "Stun yields, -Stun, +Knockdown")]
    [InlineData("Stun", "Stun", true, "Stun", "-Stun, +Stun")]
    [InlineData("Stun", "Stagger", false, "Stun", "+Stagger below")]
    [InlineData("Default", "OnlyMove", true, "11", "+OnlyMove")]
    [InlineData("Immune", "Vanish", false, "Default", "")]
    [InlineData("Immune", "Burn", false, "Default", "")]
    [InlineData("Stun", "Burn", true, "Stun", "+Burn")]
    public void The_stronger_control_takes_over(string running, string newcomer, bool isMain, string state, string seen)
    {
        // "Default" stands for nothing running, so no modifier is created for it.
        if (running != "Default")
            Caster.AddModifier(Control(running));
        Take();
        Assert.Equal(isMain, Caster.AddModifier(Control(newcomer)));
        Assert.Equal(state, Caster.State.ToString());
        Assert.Equal(seen, Take());
    }

    /// <summary>
    /// The old modifier, while leaving, asks for its own removal twice more. It must still be told
    /// only once, and it still counts as the one running, which means that a replacement joins the
    /// list after the callback.
    /// </summary>
    [Theory]
    [InlineData(ModifierType.Stun, true, "-Stun, 1 running, +Stun")]
    [InlineData(ModifierType.Burn, true, "-Burn, 1 running, +Burn")]
    [InlineData(ModifierType.Burn, false, "Burn ends, 1 running")]
    public void A_leaving_modifier_is_told_once_while_it_is_still_in_the_list(ModifierType type, bool isReplaced, string seen)
    {
        var old = new ScriptedModifier(this, type)
        {
            Leaving = () =>
            {
                // Both calls come back into the removal that is already under way; without
                // protection they would recurse or add a second note.
                Caster.RemoveAllModifier(type);
                Caster.InterruptOngoingModifiers();
                Note($"{Caster.GetListModifiers().Count} running");
            },
        };
        Caster.AddModifier(old);
        Take();
        if (isReplaced)
            Caster.AddModifier(new ScriptedModifier(this, type));
        else
            Caster.RemoveAllModifier(type);
        Assert.Equal(seen, Take());
        Assert.DoesNotContain(old, Caster.GetListModifiers());
    }

    [Fact]
    public void Weaker_control_runs_as_a_sub_modifier_and_the_state_ends_with_the_last()
    {
        Caster.AddModifier(Control("Stagger"));
        // Death outranks Stagger, so it could only run as a sub-modifier. Since this one refuses
        // that, it must not be left in the list.
        Caster.ChangeToState(CharacterState.Death);
        Assert.False(Caster.AddModifier(new ScriptedModifier(this, ModifierType.Stagger) { RefusesSub = true }));
        Assert.Empty(Caster.GetListModifiers());

        Caster.ChangeToState(CharacterState.Default);
        Caster.AddModifier(new ScriptedModifier(this, ModifierType.Stun) { Duration = 0.5f });
        Caster.AddModifier(Control("Stagger"));
        Take();
        // The first 16 steps outlast the Stun of 0.5 s but not the Stagger beneath it. The state
        // stays at Stun until the sub-modifier has ended too.
        Step(16);
        Assert.Equal(("Stun ends", CharacterState.Stun), (Take(), Caster.State));
        Step(16);
        Assert.Equal(("Stagger ends", CharacterState.Default), (Take(), Caster.State));
    }

    /// <summary>
    /// The second plain buff replaces the first and subType 1 stands beside it, which makes two.
    /// StackBuff, a stacking buff and a plain one after it each add another, which makes five: a
    /// stacking buff is not replaced by its like.
    /// </summary>
    [Fact]
    public void Buffs_replace_their_like_unless_they_stack()
    {
        var detached = new List<Modifier>();
        Caster.ListenOnDetachModifier(detached.Add);
        Caster.AddModifier(Buff());
        Caster.AddModifier(Buff());
        Caster.AddModifier(Buff(subType: 1));
        Assert.Equal(2, Caster.GetListModifiers().Count);
        Caster.StackBuff(Buff(subType: 1));
        Caster.AddModifier(Buff(subType: 2, stacks: true));
        Caster.AddModifier(Buff(subType: 2));
        Assert.Equal(5, Caster.GetListModifiers().Count);
        // Replacing a buff does not count as detaching, so listeners have heard nothing yet.
        Assert.Empty(detached);

        Caster.InterruptOngoingDebuffModifiers();
        Caster.RemoveAllModifier(ModifierType.Stats);
        Assert.Equal(5, detached.Count);
        // An empty list is an error for this search, not a null result.
        Assert.Throws<InvalidOperationException>(Caster.FindModifierOfHighestRank);

        ScriptedModifier Buff(int subType = 0, bool stacks = false) =>
            new(this, ModifierType.Stats)
            {
                IsBuff = true,
                SubType = subType,
                Stacks = stacks,
            };
    }

    [Fact]
    public void Events_bring_modifiers_to_the_caster_and_to_enemies()
    {
        // Joins the enemy's side but is not reached by the stun on frame 1; it is hit only when
        // named in the arguments further down.
        var third = AddHost("B");
        var stun = new StunModifierConfig { duration = 5 };
        var skill = Cast(
            At(1, new ModifierAction { modifierConfig = new StatsModifierConfig() }),
            At(1, new AddModifierToTargetAction { modifierConfig = stun }),
            On(1, new AddModifierToTargetAction { modifierConfig = stun }),
            On(2, new ModifierAction { modifierConfig = new StunModifierConfig { successRate = 0 } }),
            At(3, new CastEnemySkillAction { skillCategory = "Skill", skillSubId = 2 })
        );
        // One step reaches frame 1. The caster's own modifier is also tracked by the skill, which
        // is what allows InterruptModifiers to find it later.
        Step();
        Assert.Equal(CharacterState.Stun, Enemy.State);
        Assert.Equal(ModifierType.Stats, Assert.Single(skill.Modifiers).Type);

        // The Enemies entry decides whom event 1 reaches: the third character is stunned, while
        // the first enemy keeps its single modifier.
        var args = new TemplateArgs();
        args.SetEntry(TemplateArgsName.Enemies, new List<Vitrail.Battle.Skills.Character> { third });
        skill.TriggerEventWithId(1, args);
        // A success rate of 0 means that this stun must not reach the caster.
        skill.TriggerEventWithId(2);
        Assert.Equal((CharacterState.Stun, 1), (third.State, Enemy.GetListModifiers().Count));

        // Reaches frame 3, where category "Skill" and sub id 2 select Guard from the enemy's own
        // skills, even though the enemy is stunned.
        Step(2);
        Assert.Equal(Guard, Assert.Single(Enemy.OngoingSkills()));
        skill.InterruptModifiers();
        Step();
        Assert.Empty(Caster.GetListModifiers());
    }

    /// <summary>
    /// Finds configurations by reflection, so a new one is covered without editing the test. It
    /// needs a parameterless constructor and a kind of its own: comparing the sorted lists fails on
    /// a missing kind as well as on a duplicate. Config, info and running modifier kinds are
    /// matched by number, so their enums must stay aligned.
    /// </summary>
    [Fact]
    public void Every_kind_of_configuration_becomes_an_info()
    {
        var configs = typeof(BaseModifierConfig)
            .Assembly.GetTypes()
            .Where(type => type.IsSubclassOf(typeof(BaseModifierConfig)) && !type.IsAbstract)
            .Select(type => (BaseModifierConfig)Activator.CreateInstance(type)!)
            .ToList();
        Assert.Equal(Enum.GetValues<Kind>().Order(), configs.Select(config => config.ShowModifierType()).Order());
        foreach (var config in configs)
            Assert.Equal((int)config.ShowModifierType(), (int)ModifierInfoFactory.CreateFrom(null, config).ShowType());
        Assert.All(Enum.GetValues<Kind>(), kind => Assert.True(Enum.IsDefined((ModifierType)(int)kind), $"{kind} has no running kind"));
    }

    [Fact]
    public void Infos_count_in_seconds()
    {
        // Configurations count 30 frames per second: one frame is 1/30 s, kept as 0.033.
        Assert.Equal(0.033f, Info<StunInfo>(new StunModifierConfig { delayToApplyInFrames = 1 }).DelayToApply);
        var freeze = Info<FreezeInfo>(new FreezeModifierConfig { durationInFramesForCaster = 7.5f, durationInFramesForTarget = 15 });
        // Power scale stretches only the target's share: 15 / 30 * 2 = 1 s, while the caster stays
        // at 7.5 / 30 = 0.25 s.
        freeze.SetPowerScale(2);
        Assert.Equal((0.25f, 1f), (freeze.DurationForCaster, freeze.DurationForTarget));
        Assert.Equal(
            ("", 0.1f),
            (
                Info<DashInfo>(new DashModifierConfig { loopAnimation = "Stun", crossfade = 3 }).LoopAnimation,
                Info<DashInfo>(new DashModifierConfig { crossfade = 3 }).CrossfadeLength
            )
        );
        Assert.Equal(0.1f, Info<KnockdownInfo>(new KnockdownModifierConfig()).FindAnimMixing(AnimationMix.UpperToFallLoop).CrossfadeLength);

        var dependent = new StatsModifierConfig { isDependentOnParentSkill = true };
        // Arguments are evaluated from left to right, so Cast has already started Slash when
        // FindOngoingSkill looks for it.
        Assert.Same(Cast(), ModifierInfoFactory.CreateFrom(Caster.FindOngoingSkill(Slash), dependent).ShowParentSkill());
        Assert.True(ModifierInfoFactory.CreateFrom(Caster.FindOngoingSkill(Slash), dependent).IsDependentOnSkill);

        static T Info<T>(BaseModifierConfig config)
            where T : ModifierInfo => (T)ModifierInfoFactory.CreateFrom(null, config);
    }

    /// <summary>
    /// The text must be the exact name of a ModifierType, otherwise Enum.Parse throws.
    /// </summary>
    private ScriptedModifier Control(string type) => new(this, Enum.Parse<ModifierType>(type));
}
