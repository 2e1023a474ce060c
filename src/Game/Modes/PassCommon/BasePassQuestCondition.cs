namespace Vitrail.Modes;

/// <summary>Decides whether something that happened counts for a quest.</summary>
public abstract class BasePassQuestCondition(PassQuestConfig config)
{
    public PassQuestConfig Config => config;

    public PassQuestType QuestType { get; } = config.PassQuestType;
    public int Id => config.Id;
    public int Count => config.Count;
    public int Point => config.Exp;

    public abstract bool Satisfy(BasePassQuestConditionParameter? parameter);
}

/// <summary>What happened.</summary>
public abstract record BasePassQuestConditionParameter;
