/*
 * Walks the combat events of the sound table and hands each clip path to the checker. Run also
 * covers the per-character overrides that BeHitCombatEvent carries.
 */
namespace Vitrail.ContentChecks;

/// <summary>The clips of the combat sound table exist.</summary>
public sealed class CombatSoundCheck : IContentCheck
{
    private const string Path = SfxConfigContainer.ResourcePath;

    public void Run(ContentCheck check)
    {
        check.ExpectResource(Path, Path, "file");
        // If the table doesn't load, the chain ends in an empty list, so only the expectation
        // above speaks of it.
        foreach (var combatEvent in Resources.Load<SfxConfigContainer>(Path)?.DeserializeToObj().events ?? [])
        {
            CheckClips(check, combatEvent.eventName, combatEvent.audioClips);
            foreach (var characterOverride in (combatEvent as BeHitCombatEvent)?.overrides ?? [])
                CheckClips(check, $"{combatEvent.eventName} {characterOverride.charId}", characterOverride.audioClips);
        }
    }

    private static void CheckClips(ContentCheck check, string key, List<AudioClipConfig> clips)
    {
        foreach (var clip in clips)
            check.ExpectResource(clip.audioPath, Path, key);
    }
}
