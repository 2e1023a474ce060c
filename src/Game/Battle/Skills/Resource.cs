namespace Vitrail.Battle;

/// <summary>What casting a skill costs.</summary>
public class Resource
{
    public enum Name { Aether = 0, Cooldown = 1, Charge = 2 }
}
