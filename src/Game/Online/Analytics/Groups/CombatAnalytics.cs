/*
 * Reports summons, heals, resurrections and weapon swaps by giving Metrics a fixed key and a
 * lambda that builds the parameters. Pet, heal and resurrect events put their own value between
 * the Hero and Highest blocks, while both weapon methods leave the whole list to WeaponPair.
 */
using static Vitrail.Online.Analytics.ParameterBlocks;

namespace Vitrail.Online.Analytics;

/// <summary>Events about actions in a battle.</summary>
public sealed class CombatAnalytics(Metrics metrics)
{
    public void SendSummonPet(MainCharacterData hero, PetConfigId pet) =>
        metrics.SendMetric("Combat_SummonPet", () => [.. Hero(hero), ("petId", pet.ToCharacterId()), .. Highest(hero)]);

    /// <summary>
    /// The skill id goes out as text under "type", so 3 becomes "3"; SendResurrect does the same.
    /// </summary>
    public void SendHeal(MainCharacterData hero, int skillMinorId) =>
        metrics.SendMetric("Combat_Heal", () => [.. Hero(hero), ("type", $"{skillMinorId}"), .. Highest(hero)]);

    public void SendResurrect(MainCharacterData hero, int skillMinorId) =>
        metrics.SendMetric("Combat_Resurrect", () => [.. Hero(hero), ("type", $"{skillMinorId}"), .. Highest(hero)]);

    public void SendSwapWeapon(MainCharacterData hero, int playStyle1, int playStyle2) =>
        metrics.SendMetric("Combat_SwapWeapon", () => WeaponPair(hero, playStyle1, playStyle2));

    /// <summary>Only builds the record: this event has no key and reaches no receiver.</summary>
    public Data SendEquip2Weapon(MainCharacterData hero, int playStyle1, int playStyle2) => [.. WeaponPair(hero, playStyle1, playStyle2)];
}
