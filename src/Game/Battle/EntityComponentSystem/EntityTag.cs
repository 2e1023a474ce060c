namespace Vitrail.Battle;

/// <summary>None is a bit of its own, not 0.</summary>
[Flags]
public enum EntityTag
{
    None = 2,
    Boss = 4,
    MainCharacter = 8,
    Pet = 16,
    Player2 = 256,
}
