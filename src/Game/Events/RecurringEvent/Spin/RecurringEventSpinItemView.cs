/*
 * Shows one wheel entry and its highlight states. Show stores the entry's id and clears the old
 * state, HighLightNode marks the slot, SelectNode marks it as chosen with a growing animation, and
 * ResetNode undoes both.
 */
namespace Vitrail.Events;

/// <summary>One slot of the wheel.</summary>
public sealed class RecurringEventSpinItemView : View
{
    [Child]
    private readonly ItemView itemView;

    [Child]
    private readonly SceneObject spinHighlight;

    [Child]
    private readonly SceneObject spinSelect;

    /// <summary>Null while the slot has no entry.</summary>
    public int? SpinId { get; private set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    public void Show(RecurringEventSpinItemData entry)
    {
        SpinId = entry.parentId;
        ResetNode();
        // A non-absolute entry brings its own icon and atlas; an absolute one is drawn from its
        // first generated reward.
        if (!entry.isAbsolute)
            itemView.Show(entry.icon, entry.atlasName, RarityMethod.Get(entry.displayRarity));
        else if (RecurringEventUtils.GenerateListRewardLogic(ConfigManager, Hero, entry.items) is [var first, ..])
            itemView.ShowWithTooltip(first, Hero, ConfigManager);
    }

    public void HighLightNode()
    {
        spinHighlight.Active = true;
        Transform.LocalScale = Vector3.One * 1.14f;
    }

    public void SelectNode()
    {
        (spinHighlight.Active, spinSelect.Active) = (false, true);
        // Grows from the current scale, so a highlighted slot goes from 1.14 to 1.22.
        TweenScale.Begin(Owner, 0.25f, Vector3.One * 1.22f).Easing = Easing.EaseOutBack;
    }

    public void ResetNode()
    {
        spinHighlight.Active = spinSelect.Active = false;
        // Stopped before the scale is set, or a running tween would overwrite it. The tween may
        // not exist yet, hence the null check.
        Get<TweenScale>()?.Stop();
        Transform.LocalScale = Vector3.One;
    }
}
