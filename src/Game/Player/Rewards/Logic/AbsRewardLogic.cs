namespace Vitrail.Player;

/// <summary>
/// Anything that the game gives the player. <see cref="AddRewardFromItemInfoSignal"/> grants it; lists and popups query its appearance. By
/// default a reward is a single item that never merges with another. One that is not decided yet looks random, and only the grant draws it.
/// </summary>
public abstract class AbsRewardLogic
{
    /// <summary>Returns what was granted, which is what the player is to see. The caller must request a save.</summary>
    /// <param name="binder">Of the context in which the commands are to run.</param>
    public AbsRewardLogic AddRewardToInventory(MainCharacterData hero, AddReason reason, InjectionBinder binder)
    {
        var reward = Draw(hero, binder.GetInstance<ConfigManager>());
        reward.Grant(hero, reason, binder);
        return reward;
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

    public AbsRewardLogic Copy() => (AbsRewardLogic)MemberwiseClone();

    /// <summary>What kind of thing a tooltip calls it.</summary>
    public virtual string RewardType() => "";

    public abstract RewardType GetRewardType();

    /// <summary>For tooltips.</summary>
    public virtual string Desc(CharacterId characterId, ConfigManager configManager) => "";

    /// <summary>How much of it the hero has already; null when that isn't counted or isn't known.</summary>
    public virtual long? Owned(MainCharacterData hero) => null;

    /// <summary>The hero has this one already, and a copy would be worth nothing. Shops treat it as sold out.</summary>
    public virtual bool IsCopy(MainCharacterData hero) => false;

    protected virtual void Grant(MainCharacterData hero, AddReason reason, InjectionBinder binder) { }

    /// <summary>What a random reward may turn out to be, each as likely as the others; empty for a certain one.</summary>
    protected virtual IReadOnlyList<AbsRewardLogic> Options(CharacterId characterId, ConfigManager configManager) => [];

    private AbsRewardLogic Draw(MainCharacterData hero, ConfigManager configManager)
    {
        var reward = this;
        while (reward.Options(hero.CharacterId(), configManager) is { Count: > 0 } options)
            reward = options[SharedRandom.Range(0, options.Count)];
        return reward;
    }

    /// <summary>
    /// For commands that decide a reward before they pay it, because the player sees it lie in a stock or fall from a foe. Everything else
    /// leaves the draw to the grant, so that no screen can show one thing and pay another.
    /// </summary>
    public abstract class DrawingCmd : HeroCmd
    {
        protected AbsRewardLogic Draw(AbsRewardLogic reward) => reward.Draw(Hero, ConfigManager);
    }
}
