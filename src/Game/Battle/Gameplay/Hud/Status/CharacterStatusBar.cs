/*
 * Shows up to five of a hero's modifiers and his boss trait, reading them anew about every 0.2
 * seconds. OnCreated builds the slots and the trait view, which AttachEntity relies on; until an
 * entity with a character is attached, OnFrame refreshes nothing.
 */
namespace Vitrail.Battle;

/// <summary>The row of a hero's status effects.</summary>
public sealed class CharacterStatusBar : Component
{
    private const float DELAY = 0.2f;
    private const int Slots = 5;

    private readonly List<ModifierView> modifierViews = [];
    private BossTraitModifierView bossTraitModifierView;
    private SkillComponent? skillComponent;
    private float time;

    public void AttachEntity(Entity entity)
    {
        skillComponent = entity.GetComponent<SkillComponent>();
        bossTraitModifierView.OnAttachMainCharacter(entity);
        // Makes the next frame refresh at once instead of waiting out the rest of the delay.
        time = 0;
    }

    protected override void OnCreated()
    {
        for (var slot = 0; slot < Slots; slot++)
        {
            modifierViews.Add(TemplateUtils.InstantiateTemplate(Owner, AssetPaths.MODIFIER_VIEW)!.Get<ModifierView>()!);
            modifierViews[slot].Hide();
        }
        bossTraitModifierView = BossTraitModifierView.Create(Owner, isOnStatusBar: true);
    }

    protected override void OnFrame()
    {
        time -= Clock.Delta;
        if (time > 0 || skillComponent?.Character is not { } character)
            return;

        time = DELAY;
        Refresh(character.GetListModifiers());
        bossTraitModifierView.Process();
    }

    private void Refresh(IReadOnlyList<Modifier> modifiers)
    {
        var shown = 0;
        for (var i = 0; i < modifiers.Count && shown < Slots; i++)
        {
            // A modifier without an icon takes no slot: if the second of six has none, the slots
            // show the first, third, fourth, fifth and sixth.
            var info = new ModifierVisualInfo(modifiers[i]);
            if (info.IsAvailableShowIcon)
                modifierViews[shown++].Show(info);
        }
        // Clears slots that may still show effects from the previous refresh.
        while (shown < Slots)
            modifierViews[shown++].Hide();
    }
}
