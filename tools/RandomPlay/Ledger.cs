/*
 * Keeps an account of casts and payments for each cooldown or charge, and for glow, potions and
 * weapon switches. Casts come in through the character's event, while payments are read from
 * falling levels in Update, from the glow event, or from totals at the end. It must be created
 * before the first cast and updated after each frame. FindFaults then lists the accounts that do
 * not balance.
 */
namespace Vitrail.RandomPlay;

/// <summary>Compares what a hero has cast with what he has paid for it, and with what came of it.</summary>
internal sealed class Ledger : IBattleRule
{
    private readonly Battle.Skills.Character character;
    private readonly DungeonLogicBehaviour driver;
    private readonly MainCharacterData data;
    private readonly DungeonDataManager record;
    private readonly Dictionary<Resource, Account> cooldownsAndCharges = [];
    private readonly Account glow = new("Glow"),
        potions = new("Potions"),
        switches = new("Weapon switches");
    private readonly int potionsAtStart;

    /// <summary>The end of a battle cuts off the cast that runs.</summary>
    private bool IsOver => driver.dungeonLogic.Result != DungeonResult.Undefined;

    public Ledger(DungeonLogicBehaviour driver, Entity hero, MainCharacterData data, DungeonDataManager record)
    {
        (this.driver, this.data, this.record) = (driver, data, record);
        character = hero.GetComponent<SkillComponent>()!.Character!;
        potionsAtStart = PotionsLeft;
        // Skills that share a resource share one account, named after the first of them. Glow is
        // left out because its own event reports the payments.
        foreach (var (id, requirement) in character.GetSkillCastingRequirements())
        foreach (var resource in requirement.Resources.Where(resource => resource is not AetherResource))
            cooldownsAndCharges.TryAdd(resource, new(id.StringValue) { Level = LevelOf(requirement, resource) });
        character.PostSkillCastEventHandler += (_, cast) => OnCast(cast.SkillId);
        hero.GetComponent<AetherComponent>()!.ListenOnConsume(_ => glow.Payments++);
    }

    private int PotionsLeft => data.potionData.GetPotionEquipped(PotionType.Health).Count;

    public void Update()
    {
        foreach (var requirement in character.GetSkillCastingRequirements().Values)
        foreach (var resource in requirement.Resources)
        {
            if (!cooldownsAndCharges.TryGetValue(resource, out var account))
                continue;
            var level = LevelOf(requirement, resource);
            // A cooldown that starts at 8 s takes the level from 0 to -8, which is one payment.
            // Running down to 7.9 s raises it to -7.9 and counts as nothing. Two falls between
            // updates would count once.
            if (level < account.Level)
                account.Payments++;
            account.Level = level;
        }
    }

    public IEnumerable<string> FindFaults()
    {
        potions.Payments = potionsAtStart - PotionsLeft;
        // Taken as it stands, with no starting value subtracted, so the record must begin at zero
        // with the battle.
        switches.Payments = record.SwapCastingCount;
        return from account in cooldownsAndCharges.Values.Append(glow).Append(potions).Append(switches)
            let unpaid = account.Casts - account.Payments
            where unpaid != 0 && !(IsOver && unpaid == 1)
            select $"{account.Name}: {account.Casts} casts, but {account.Payments} payments or effects";
    }

    /// <summary>Falls with a payment and never otherwise.</summary>
    private static float LevelOf(SkillCastingRequirement requirement, Resource resource) =>
        resource is TimeCooldownResource cooldown ? -cooldown.Remaining : requirement.GetCurrentCharge();

    private void OnCast(SkillId id)
    {
        foreach (var resource in character.GetSkillCastingRequirements(id)!.Resources)
        {
            (resource is AetherResource ? glow : cooldownsAndCharges[resource]).Casts++;
            // A healing cast is booked twice, on its charge and here, so both the charge and the
            // hero's stock of potions must fall.
            if (resource is NonRecoverableChargeResource && id.Category == SkillCategory.Healing)
                potions.Casts++;
        }
        if (id.Category is SkillCategory.Swap or SkillCategory.AirSwap)
            switches.Casts++;
    }

    private sealed class Account(string name)
    {
        public string Name => name;
        public float Level { get; set; }
        public int Casts { get; set; }
        public int Payments { get; set; }
    }
}
