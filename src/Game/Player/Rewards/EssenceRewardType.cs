/*
 * Numbers the kinds of essence that a reward can name.
 */
namespace Vitrail.Player;

public enum EssenceRewardType
{
    Atk = 0,
    Hp = 1,
    Def = 2,
    All = 3,
    AllNew = 4,
}
