/*
 * Shows one hero slot of a save, either with its progress or as locked. Show and Lock both go
 * through ShowGroup, which switches between the two panels and sets the avatar. A row can be
 * reused, because each call sets both panels and the tint again.
 */
namespace Vitrail.Online;

/// <summary>How far one hero of a save has come.</summary>
public sealed class UserDataCompareItemView : Component
{
    private static readonly Color LockedTint = new(0.25f, 0.22f, 0.35f);

    [Child]
    private readonly Sprite sp_avatar;

    [Child]
    private readonly Label lb_name;

    [Child]
    private readonly Label lb_level;

    [Child]
    private readonly Label lb_lbPlayTime;

    [Child]
    private readonly Label lb_worldMap;

    [Child]
    private readonly Label lb_blood;

    [Child]
    private readonly Label lb_soul;

    [Child]
    private readonly SceneObject wg_info;

    [Child]
    private readonly SceneObject wg_lock;

    public void Show(MainCharacterData hero)
    {
        ShowGroup(hero.groupId, isOwned: true);
        lb_name.Text = hero.displayName;
        lb_level.Text = LocalizationText.LevelText($"{(int)hero.level}");
        lb_lbPlayTime.Text = TimeUtils.TimeToHoursFormat(hero.playTime, prefixHour: true);
        // Stays blank when the hero has no world map or no playable node.
        lb_worldMap.Text = hero.worldMapData?.GetHighestNodePlayable()?.dungeonId is { } id
            ? $"{WorldMapUtils.GetShortName(id)} {id.Difficulty.ToLocalizeName()}"
            : "";
        lb_blood.Text = hero.GetBlood().ToNumberQuantityFormat();
        lb_soul.Text = hero.GetSoul().ToNumberQuantityFormat();
    }

    /// <summary>
    /// The labels keep their former texts, but these sit in the hidden wg_info panel.
    /// </summary>
    public void Lock(int groupId) => ShowGroup(groupId, isOwned: false);

    private void ShowGroup(int groupId, bool isOwned)
    {
        wg_info.Active = isOwned;
        wg_lock.Active = !isOwned;
        UserDataUtils.UpdateAvatar(sp_avatar, groupId);
        // White restores the normal look after an earlier Lock.
        sp_avatar.Color = isOwned ? Color.White : LockedTint;
    }
}
