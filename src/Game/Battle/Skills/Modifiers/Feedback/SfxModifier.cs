/*
 * Picks one clip at random when the modifier attaches and hands it to the sound player under an
 * interval id taken from the skill. Nothing plays when there are no clips or no player.
 */
using Vitrail.Battle.ModifierConfigs;

namespace Vitrail.Battle;

/// <summary>Plays a hit sound, at most once per interval for each skill.</summary>
public sealed class SfxModifier(SfxInfo info, ModifierContext context) : BaseModifier(info, context, duration: 0.1f)
{
    private readonly SfxModifierConfig config = info.Config;

    public override bool IsBuff => true;

    protected override void OnDelayedAttachAsMain()
    {
        // The last override that matches the carrier and has clips wins; otherwise the general
        // clips are used.
        var clips = config.overrides.FindLast(IsForCarrier)?.audioClips ?? config.audioClips;
        if (clips.Count == 0 || SfxPlayer.Instance is not { } player)
            return;
        var clip = clips[BattleUtils.RandomRangeInt(0, clips.Count)];
        var (version, variation) = SoundVersions.Pick(clip.audioPath);
        var intervalId = Context.SkillId?.ToString() ?? "";
        // Comes before the request, which refers to the interval by the same id.
        player.AddIntervalConfig(new(intervalId, config.interval));
        player.AddPlaybackRequest(new(intervalId, version, clip.volume, clip.pitch * variation));
    }

    private bool IsForCarrier(AudioAndCharacterId entry) => entry.charId == Carrier.CharacterId.StringValue && entry.audioClips.Count > 0;
}
