/*
 * Maps a hero to one of five deserialised values, with a fallback passed in by each subclass:
 * "null", -1 or false. GetInfo does the choosing and logs an error when no case fits.
 */
namespace Vitrail.Configuration;

/// <summary>One value for each hero; the digits are group and variant.</summary>
public abstract class ConfigForEachCharacter<T>(T missing)
{
    public T character11,
        character21,
        character31,
        character41,
        character51;

    public T GetInfo(CharacterId id)
    {
        switch (id.GroupId, id.SubId)
        {
            case (1, 1):
                return character11;
            case (2, 1):
                return character21;
            // Group 3 ignores the variant, so (3, 2) also gives character31, while (2, 2) falls
            // through to the missing value.
            case (3, _):
                return character31;
            case (4, 1):
                return character41;
            case (5, 1):
                return character51;
            default:
                Log.Error($"Not found config for character :{id.GroupId} {id.SubId}");
                return missing;
        }
    }
}

/// <summary>The text "null" means that the hero has none.</summary>
public sealed class ConfigWithCharacter() : ConfigForEachCharacter<string>("null");

public sealed class ConfigWithCharacterInt() : ConfigForEachCharacter<int>(-1);

public sealed class ConfigWithCharacterBool() : ConfigForEachCharacter<bool>(false);
