/*
 * Works out which pitches a part plays, when and for how long, measured in steps from the start of
 * the piece. Arrange walks through the sections in playing order, and Add reads each bar and finds
 * the chord that belongs to each place. Place then turns a slot into notes, calling itself for
 * groups, and Pitches resolves the signs against chord, key and the part's lowest note. Places
 * must be handled in order of time, because a hold lengthens whatever was struck last.
 */
namespace Vitrail.Audio;

/// <summary>Turns the written lines of one part into notes with pitches and places.</summary>
public sealed class Arranger
{
    private readonly Score score;
    private readonly Part part;
    private readonly int lowest;
    private readonly List<PlacedNote> notes = [];
    /// <summary>
    /// Holds the same objects as the list of notes, so lengthening one here lengthens the note that
    /// is returned.
    /// </summary>
    private readonly List<PlacedNote> sounding = [];
    private Scale scale;

    private Arranger(Score score, Part part)
    {
        (this.score, this.part) = (score, part);
        lowest = Scale.Pitch(part.From);
        scale = Scale.Read(score.Header.Key);
    }

    public static List<PlacedNote> Arrange(Score score, Part part)
    {
        var arranger = new Arranger(score, part);
        var start = 0;
        foreach (var section in score.Order)
        {
            arranger.Add(section, start);
            start += section.Bars * score.Header.Steps;
        }
        return arranger.notes;
    }

    /// <summary>
    /// Expects the section to have chords for each bar in which the part has a line.
    /// </summary>
    private void Add(Section section, int start)
    {
        var steps = score.Header.Steps;
        // Set anew for each section, so that a key of one section does not carry over into the
        // next.
        scale = Scale.Read(section.Key ?? score.Header.Key);
        var line = section.Line(part.Name);
        for (var bar = 0; bar < line.Length; bar++)
        {
            var slots = BarReader.Read(line[bar]);
            if (slots.Count != steps)
                throw new DescriptionException(
                    $"{section.Name}, {part.Name}, bar {bar + 1} \"{line[bar]}\" has {slots.Count} places instead of {steps}"
                );
            var chords = Description.Words(section.Chords[bar]).Select(text => Chord.Read(text, scale)).ToArray();
            // The chords of a bar share its places evenly, rounded down: of 8 places, two chords
            // get 0 to 3 and 4 to 7, three get 0 to 2, 3 to 5 and 6 to 7.
            foreach (var (slot, index) in slots.Select((slot, index) => (slot, index)))
                Place(slot, start + bar * steps + index, 1, chords[index * chords.Length / steps]);
        }
        // A hold at the start of the next section must not lengthen notes of this one.
        sounding.Clear();
    }

    private void Place(Slot slot, double start, double length, Chord chord)
    {
        switch (slot.Kind)
        {
            case SlotKind.Rest:
                sounding.Clear();
                break;
            // Lengthens the whole chord last struck, even across a bar line. After a rest there is
            // nothing to lengthen, so it stays silent.
            case SlotKind.Hold:
                foreach (var note in sounding)
                    note.Length += length;
                break;
            case SlotKind.Group:
                // Four slots in a group of length 1 get 0.25 each, and a group inside one of them
                // divides that quarter again.
                var share = length / slot.Parts.Count;
                for (var i = 0; i < slot.Parts.Count; i++)
                    Place(slot.Parts[i], start + i * share, share, chord);
                break;
            default:
                sounding.Clear();
                // Sorted by pitch, so that the order counts from the lowest tone up; the strum
                // delay depends on it.
                sounding.AddRange(
                    slot.Signs.SelectMany(sign => Pitches(sign, chord))
                        .Order()
                        .Select((pitch, order) => new PlacedNote(start, pitch, slot.Force, order) { Length = length })
                );
                notes.AddRange(sounding);
                break;
        }
    }

    private IEnumerable<int> Pitches(Sign sign, Chord chord)
    {
        var shift = sign.Semitones + 12 * sign.Octaves;
        if (sign.Name == '*')
            return Enumerable.Range(0, part.Tones).Select(number => chord.Tone(number, lowest) + shift);
        var root = Scale.From(chord.Bass, lowest);
        // In C major with a lowest note of 60, "5" is 60 + 7 = 67. Over the triad on 1, "a" is 60
        // and "d", one past its three tones, is 72.
        return
        [
            shift
                + sign.Name switch
                {
                    'x' => lowest,
                    'r' => root,
                    'o' => root + 12,
                    't' => Scale.From(chord.Tones[1], root),
                    'v' => Scale.From(chord.Tones[2], root),
                    's' => Scale.From(chord.Tones[^1], root),
                    <= '9' => scale.TonicFrom(lowest) + scale.At(sign.Name - '1') - scale.At(0),
                    _ => chord.Tone(sign.Name - 'a', lowest),
                },
        ];
    }
}
