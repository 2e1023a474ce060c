/*
 * Fills the rows by position, so that row 0 stands for group 1, and locks a row whose group has no
 * hero in the save.
 */
namespace Vitrail.Online;

/// <summary>One save: a row for each hero group.</summary>
public sealed class UserDataPreview : Component
{
    /// <summary>
    /// The template builds this many rows, so a hero of group 6 would not be shown.
    /// </summary>
    public const int maxChar = 5;

    [Child("grid_mainCharacterData")]
    private readonly List<UserDataCompareItemView> itemViews;

    public void Show(UserData userData)
    {
        foreach (var (index, view) in itemViews.Index())
        {
            var groupId = index + 1;
            if (userData.mainCharacterDatas.Find(hero => hero.groupId == groupId) is { } first)
                view.Show(first);
            else
                view.Lock(groupId);
        }
    }
}
