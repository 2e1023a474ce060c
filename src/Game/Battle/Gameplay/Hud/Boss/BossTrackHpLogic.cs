/*
 * Follows one boss at a time: Track or TrackForBloodTower selects it, and repeated calls of
 * TrackHp then compare its health with the last seen. Only tower bosses get a dictionary entry,
 * which holds the health and trail to resume from.
 */
namespace Vitrail.Battle;

/// <summary>Keeps the boss bar, its percentage and its count of layers in step with a boss's health.</summary>
public sealed class BossTrackHpLogic(Label lb_hp, Label lbStep, MultiBarView multiBarView, SubHpBarView trail)
{
    private readonly Dictionary<long, (int Health, float Value)> entityHealthDict = [];
    private HealthComponent? healthComponent;
    private long uniqueId;
    private int curHealth;
    private float shownRatio;

    public void Track(Entity entity)
    {
        uniqueId = entity.UniqueId;
        healthComponent = entity.GetComponent<HealthComponent>()!;
        curHealth = healthComponent.Health;
        // No ratio is negative, so the next TrackHp is sure to redraw.
        shownRatio = -1;
        trail.ForceUpdateValue(1);
    }

    /// <summary>The tower's bosses take turns on the bar; each comes back as it left.</summary>
    public void TrackForBloodTower(Entity entity)
    {
        Track(entity);
        entityHealthDict.TryAdd(uniqueId, (healthComponent!.MaxHealth, 1));
        (curHealth, var value) = entityHealthDict[uniqueId];
        trail.ForceUpdateValue(value);
    }

    public void TrackHp()
    {
        if (healthComponent == null)
            return;

        // Must come first, because the trail's new target is read from the bar it updates.
        ShowRatio(BarFraction.Of(healthComponent.Health, healthComponent.MaxHealth));
        if (healthComponent.Health == curHealth)
            return;

        curHealth = healthComponent.Health;
        trail.UpdateValue(multiBarView.GetCurrentValue());
        if (entityHealthDict.ContainsKey(uniqueId))
            entityHealthDict[uniqueId] = (curHealth, multiBarView.GetCurrentValue());
    }

    private void ShowRatio(float ratio)
    {
        if (ratio == shownRatio)
            return;

        var stepBefore = multiBarView.GetCurrentStep();
        shownRatio = ratio;
        multiBarView.SetValue(ratio);
        lb_hp.Text = BarFraction.ToPercent(ratio);
        lbStep.Text = $"X{multiBarView.GetCurrentStep()}";
        // With four layers, a fall from 0.8 to 0.7 goes from layer 4 to layer 3, filled to 0.8.
        // The trail jumps to full, then TrackHp lets it glide down to that fill.
        if (multiBarView.GetCurrentStep() < stepBefore)
            trail.ForceUpdateValue(1);
    }
}
