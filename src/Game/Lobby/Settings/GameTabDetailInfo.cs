/*
 * Stacks the sound, music and damage switches above the feedback button, and clears
 * LoginUtils.hasSave at each showing.
 */
namespace Vitrail.Lobby;

public sealed class GameTabDetailInfo : AbsTabDetailInfo
{
    internal static SceneObject Build() =>
        Kit.Column("gameTab", SettingRows.Sound(), SettingRows.Music(), SettingRows.ShowDamage(), SettingFeedbackButton.Build())
            .With(new GameTabDetailInfo());

    protected override void OnShow() => LoginUtils.hasSave = false;
}
