namespace Vitrail.Collection;

/// <summary>A button with the price of a pet's next step. Its dot is lit while the hero can take that step.</summary>
public abstract class AbsGrowPetButton(string label, ItemType material) : AbsPetButton(label)
{
    /// <summary>Null if the table has no such step.</summary>
    protected abstract PetEvolveUpgradeInfo? Step { get; }

    /// <summary>How much of the material the hero has.</summary>
    protected abstract int Balance { get; }

    protected override void OnInit(ICollectData data, MainCharacterData hero)
    {
        base.OnInit(data, hero);
        var button = Get<ButtonWithPrice>()!;
        button.lb_price.Text = "";
        if (Step is { } step)
        {
            button.Show(material, step.Source);
            button.lb_price.Color = Balance < step.Source ? Look.Shortage : Look.Cream;
        }

        Owner.GetOrAdd<PetButtonNotify>().SetCondition(() => Step is { } due && Balance >= due.Source && Hero.level >= due.Level);
    }

    private sealed class PetButtonNotify : AbsIconNotify
    {
        private Func<bool>? condition;

        public void SetCondition(Func<bool> isLit)
        {
            condition = isLit;
            CheckIconNotify();
        }

        protected override bool IsNotify() => condition?.Invoke() ?? false;
    }
}
