/*
 * Parses the text of one bar into slots by recursive descent, with a single position that moves
 * forward over the characters. ReadSlots collects slots up to an end sign, ReadSlot decides by the
 * next character, and a group calls ReadSlots again, so groups can nest. ReadNotes and ReadSign
 * take the notes with the marks before and after them. The caller checks the number of slots; this
 * code rejects only signs it can't read.
 */
namespace Vitrail.Audio;

/// <summary>
/// Reads a bar, one place a character: 1 to 9 are steps of the key, letters are tones of the chord, - holds, . is
/// silent, [..] shares a place, (..) sounds together. # and _ before a note shift it, ' and , after it change its
/// octave, ! makes it louder, ? softer.
/// </summary>
public sealed class BarReader
{
    private const string Names = "123456789abcdefghrtvsox*";

    private readonly string text;
    private int position;

    /// <summary>
    /// Spaces only help the eye; without them each character counts.
    /// </summary>
    private BarReader(string text) => this.text = string.Concat(text.Where(sign => sign != ' '));

    public static List<Slot> Read(string text) => new BarReader(text).ReadSlots('\0');

    /// <summary>
    /// The zero character stands for the end of the text, so the readers can look ahead without
    /// checking the length.
    /// </summary>
    private char Next => position < text.Length ? text[position] : '\0';

    /// <summary>
    /// Given the zero character, it reads to the end of the text; otherwise it also steps over the
    /// closing sign.
    /// </summary>
    private List<Slot> ReadSlots(char end)
    {
        var slots = new List<Slot>();
        while (Next != end)
        {
            if (Next == '\0')
                throw new DescriptionException($"\"{text}\" lacks a \"{end}\"");
            slots.Add(ReadSlot());
        }
        if (end != '\0')
            position++;
        return slots;
    }

    private Slot ReadSlot()
    {
        switch (Next)
        {
            case '.':
                position++;
                return new(SlotKind.Rest);
            case '-':
                position++;
                return new(SlotKind.Hold);
            case '[':
                position++;
                var group = new Slot(SlotKind.Group);
                group.Parts.AddRange(ReadSlots(']'));
                return group;
            default:
                return ReadNotes();
        }
    }

    private Slot ReadNotes()
    {
        var slot = new Slot(SlotKind.Notes);
        if (Next == '(')
        {
            position++;
            // A missing ")" ends in an exception, not an endless loop, because ReadSign refuses
            // the end of the text. Rests, holds and groups are refused here too.
            while (Next != ')')
                slot.Signs.Add(ReadSign());
            position++;
        }
        else
            slot.Signs.Add(ReadSign());
        // Marks multiply and hold for all notes in the brackets: "!!" makes 1.25 * 1.25 = 1.5625.
        for (; Next is '!' or '?'; position++)
            slot.Force *= Next == '!' ? 1.25 : 0.7;
        return slot;
    }

    /// <summary>
    /// The order is fixed: shifts, name, octaves. "#5'" gives the name 5, one semitone up and one
    /// octave up.
    /// </summary>
    private Sign ReadSign()
    {
        var semitones = 0;
        for (; Next is '#' or '_'; position++)
            semitones += Next == '#' ? 1 : -1;
        var name = Next;
        if (!Names.Contains(name))
            throw new DescriptionException(name == '\0' ? $"\"{text}\" ends too soon" : $"\"{name}\" in \"{text}\" is no note");
        position++;
        var octaves = 0;
        for (; Next is '\'' or ','; position++)
            octaves += Next == '\'' ? 1 : -1;
        return new(name, semitones, octaves);
    }
}
