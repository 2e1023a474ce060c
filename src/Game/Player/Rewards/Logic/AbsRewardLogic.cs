namespace Vitrail.Player;

/// <summary>
/// Anything that the game gives the player. <see cref="AddRewardFromItemInfoSignal"/> grants it; lists and popups query its appearance. By
/// default a reward is a single item that never merges with another.
/// </summary>
public abstract class AbsRewardLogic
{
    /// <summary>The concrete reward that the player gets; null if it cannot be resolved.</summary>
    public virtual AbsRewardLogic? Generate(CharacterId characterId, ConfigManager configManager) => this;

    /// <summary>Returns what was granted. The caller must request a save.</summary>
    /// <param name="binder">Of the context in which the commands are to run.</param>
    public virtual AbsRewardLogic? AddRewardToInventory(MainCharacterData hero, AddReason reason, InjectionBinder binder)
    {
        Grant(hero, reason, binder);
        return this;
    }

    /// <summary>The notice shown when it is granted.</summary>
    public abstract string DescriptionNotify(CharacterId characterId, ConfigManager configManager);

    public abstract string IconName(CharacterId characterId, ConfigManager configManager);

    public virtual float IconScale() => 1;

    public abstract string AtlasName();

    /// <summary>Its own rarity, or the configured one for its type.</summary>
    public virtual Rarity Rarity() => ScriptableObjectData.RarityConfig.GetRarityOfReward(this);

    public abstract string NameText(CharacterId characterId, ConfigManager configManager);

    public virtual int Quantity() => 1;

    public virtual bool ShowQuantity() => false;

    /// <summary>The colour of its name.</summary>
    public virtual HUDTextType NameTextType() => Rarity().ToHudTextType();

    public virtual void IncreaseQuantity(int amount) { }

    /// <summary>Whether the amount of the other may be added to this one.</summary>
    public virtual bool IsSameInfo(AbsRewardLogic other) => false;

    /// <summary>What kind of thing a tooltip calls it.</summary>
    public virtual string RewardType() => "";

    public abstract RewardType GetRewardType();

    /// <summary>For tooltips.</summary>
    public virtual string Desc(CharacterId characterId, ConfigManager configManager) => "";

    /// <summary>How much of it the hero has already; 0 when that isn't counted.</summary>
    public virtual long Owned(MainCharacterData hero) => 0;

    protected virtual void Grant(MainCharacterData hero, AddReason reason, InjectionBinder binder) { }
}
