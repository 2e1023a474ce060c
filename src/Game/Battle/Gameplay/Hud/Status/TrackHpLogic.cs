namespace Vitrail.Battle;

/// <summary>Keeps a hero's health bar and its numbers in step with his health.</summary>
public sealed class TrackHpLogic(Label lb_hp, ProgressBar bar)
{
    private HealthComponent? healthComponent;
    private (int Health, int Max)? shown;

    public void Track(Entity entity) => (healthComponent, shown) = (entity.GetComponent<HealthComponent>(), null);

    public void TrackHp()
    {
        if (healthComponent is not { Health: var health, MaxHealth: var max } || shown == (health, max))
            return;

        shown = (health, max);
        lb_hp.Text = $"{Math.Max(0, health)}";
        bar.Value = BarFraction.Of(health, max);
    }
}
