/*
 * Answers load requests with locally made data and no storage access. The user id is ignored, and
 * callbacks go through the MainThread queue instead of being called directly.
 */
namespace Vitrail.Online;

/// <summary>For developers: every load brings one rich new hero.</summary>
public sealed class TestLoadService(ConfigManager configManager) : ILoadService
{
    private const int Soul = 10_000_000;

    public void Load(string userId, Action<LoadResult> callback)
    {
        var hero = UserDataUtils.CreateCharacter(groupId: 1, subId: 1, configManager);
        hero.displayName = "Load";
        hero.AddSoul(Soul, AddReason.Developer);
        var userData = new UserData();
        userData.AddNewChar(hero);
        MainThread.Enqueue(() => callback(new(ErrorCode.NONE, userData)));
    }

    /// <summary>
    /// Reports success without user data, so a check finds no error but brings no save.
    /// </summary>
    public void Check(Action<LoadResult> callback) => MainThread.Enqueue(() => callback(new(ErrorCode.NONE)));
}
