/*
 * Shows how many trait stacks a boss has put on the hero and how long they last. Create builds the
 * view hidden and subscribes it to entity spawns; a boss spawn leads, through its promise and a
 * frame's wait, to the passive skill that knows the counts. OnAttachMainCharacter supplies the
 * hero's side, and until both are known nothing is shown. Process then turns the view on and off,
 * while OnFrame keeps the texts current as long as it is visible.
 */
namespace Vitrail.Battle;

/// <summary>The stacks that a boss's trait has put on the hero: icon and time on the status bar, the count over his head.</summary>
public sealed class BossTraitModifierView : View
{
    /// <summary>
    /// Seconds between two refreshes of the texts while the view is shown.
    /// </summary>
    private const float DELAY_UPDATE = 0.1f;
    private const int EffectDepthOffset = 3;

    [Child]
    private readonly Sprite sp_icon;

    [Child]
    private readonly Label lb_stack;

    [Child]
    private readonly Label lb_time;

    private BossTraitPassiveSkill? bossTraitPassiveSkill;
    private SkillComponent? heroSkills;
    private SceneObject? fxBg;
    private SceneObject? fxStack;
    private int curStack;
    private float time;

    /// <summary>Hidden until the hero carries a stack.</summary>
    public static BossTraitModifierView Create(SceneObject parent, bool isOnStatusBar)
    {
        var view = TemplateUtils.InstantiateTemplate(parent, AssetPaths.BOSS_TRAIT_MODIFIER_VIEW)!.Get<BossTraitModifierView>()!;
        view.Owner.Active = false;
        // ShowTrait later tells the two variants apart by whether the icon is active, so this has
        // to be settled before Process first shows the view.
        view.sp_icon.Owner.Active = view.lb_time.Owner.Active = isOnStatusBar;
        view.lb_stack.Owner.Active = !isOnStatusBar;
        Logic.instance?.EntitySpawner.EntitySpawnEventHandler += view.OnSpawn;
        return view;
    }

    public void OnAttachMainCharacter(Entity hero) => heroSkills = hero.GetComponent<SkillComponent>();

    /// <summary>The owner calls it regularly, because a hidden view gets no frames.</summary>
    public void Process()
    {
        if (bossTraitPassiveSkill is not { } trait || heroSkills?.Character is not { } hero)
            return;

        // Both values must be positive: three stacks with no time left count as hidden.
        var isShown = trait.ShowStackCount(hero) > 0 && trait.ShowStackRemainingDuration(hero) > 0;
        // Only a change gets past this point; otherwise each call would start the background
        // effect again.
        if (isShown == Owner.Active)
            return;

        Owner.Active = isShown;
        if (!isShown)
            return;

        // Starting from zero makes Refresh see an increase, for instance 2 > 0, so the stack
        // effect over the hero also plays when the view appears.
        curStack = 0;
        ShowTrait(NewBossModeUtils.GetBossTraitForDungeon() ?? Trait.Poison);
        Refresh(trait, hero);
    }

    protected override void OnFrame()
    {
        // Refresh sets the countdown back to DELAY_UPDATE, also when Process calls it.
        time -= Clock.Delta;
        if (time <= 0 && bossTraitPassiveSkill is { } trait && heroSkills?.Character is { } hero)
            Refresh(trait, hero);
    }

    /// <summary>
    /// A trait without an arm of its own gets the poison style, the same fallback that Process uses
    /// when the dungeon has no trait.
    /// </summary>
    private static (EffectType Background, EffectType Increase, HUDTextType Text) StyleOf(Trait trait) =>
        trait switch
        {
            Trait.Shock => (EffectType.BossModeTraitBgShock, EffectType.BossModeTraitStackIncreaseShock, HUDTextType.TextTraitShock),
            Trait.Bleed => (EffectType.BossModeTraitBgBleed, EffectType.BossModeTraitStackIncreaseBleed, HUDTextType.TextTraitBleed),
            Trait.Dark => (EffectType.BossModeTraitBgDark, EffectType.BossModeTraitStackIncreaseDark, HUDTextType.TextTraitDark),
            _ => (EffectType.BossModeTraitBgPoison, EffectType.BossModeTraitStackIncreasePoison, HUDTextType.TextTraitPoison),
        };

    /// <summary>Looks a frame after the creature is ready, when its passive skills run.</summary>
    private void OnSpawn(object? sender, EntitySpawnEventArgs spawn)
    {
        // Once a skill is found, later bosses are ignored; a boss without one leaves the field
        // null, so the next spawn is tried.
        if (bossTraitPassiveSkill == null && spawn.Entity.GetComponent<EntityTagComponent>() is { IsBoss: true })
            spawn.EntityPromise.Then(boss =>
            {
                Tasks.WaitNextFrameThenInvoke(() => FindTraitSkill(boss), this);
            });
    }

    private void FindTraitSkill(Entity boss)
    {
        // Several lookups can be pending when bosses spawn close together; the first skill found
        // stays.
        if (boss.GetComponent<SkillComponent>()?.Character is { } host)
            bossTraitPassiveSkill ??= host.OngoingSkills().Select(host.FindOngoingSkill).OfType<BossTraitPassiveSkill>().FirstOrDefault();
    }

    private void ShowTrait(Trait trait)
    {
        if (sp_icon.Owner.Active)
        {
            NewBossModeUtils.UpdateTraitIcon(sp_icon, trait);
            return;
        }

        var style = StyleOf(trait);
        // The effects survive hiding and are created again only when they have been destroyed.
        fxBg = fxBg.IfAlive() ?? style.Background.Instantiate(Owner, EffectDepthOffset, updateRenderqueue: true);
        fxStack = fxStack.IfAlive() ?? style.Increase.Instantiate(Owner, EffectDepthOffset, updateRenderqueue: true);
        fxBg.PlayFx();
        lb_stack.Color = style.Text.HudTextInfo()!.color;
    }

    private void Refresh(BossTraitPassiveSkill trait, Skills.Character hero)
    {
        time = DELAY_UPDATE;
        var count = trait.ShowStackCount(hero);
        // A drop from 3 to 2 changes the text but plays nothing.
        if (count > curStack)
            fxStack.PlayFx();
        curStack = count;
        lb_stack.Text = $"{count}";
        lb_time.Text = ModifierView.SecondsToString(trait.ShowStackRemainingDuration(hero));
    }
}
