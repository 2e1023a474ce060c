/*
 * Numbers the kinds of catalyst that a reward can name.
 */
namespace Vitrail.Player;

public enum CatalystRewardType
{
    Atk = 0,
    Hp = 1,
    Def = 2,
    All = 3,
    AllNew = 4,
}
