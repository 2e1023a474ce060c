namespace Vitrail.Battle;

/// <summary>The joints of a figure that monsters can latch on to, one monster each.</summary>
public sealed class ParasiteSlots : Component
{
    public Slot[] slots = [];

    public Slot? FindAvailableSlot() => Array.Find(slots, slot => !slot.used);

    [Owned]
    public sealed class Slot
    {
        /// <summary>The joint.</summary>
        public string name = "";
        public bool used;
    }
}
