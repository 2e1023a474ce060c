/*
 * Turns a command line into one picture: the first argument picks the painter, the second names
 * its subject, the third is the picture's path and the rest become Options. With fewer than three
 * arguments it prints the usage to the error stream and exits with 2; otherwise the painter's
 * result is the exit code.
 */
using Vitrail.Pictures;

if (args.Length < 3)
{
    Console.Error.WriteLine(
        """
        Paints places, effects, figures and skills without a window.

          place  PATH PICTURE [x=20] [zoom=1] [time=2] [width=1280] [height=720] [with=Effect/...:X:Y:AGE,...]
          nodes  MAP,MAP PICTURE [columns=5] [width=384] [height=216]
          effect PATH PICTURE [ages=0.03,0.08,0.14] [size=2] [x=0] [y=0] [back=54406f]
          figure PATH,PATH PICTURE [clips=Idle,Attack1] [columns=8] [width=240] [height=240] [tall=2.7] [speed=5]
                 [look=plain|silhouette|both] [facing=left]
          icon   NAME PICTURE [atlas=Icons] [size=256] [back=2a1f45]
          skill  ID PICTURE [wait=35] [from=1] [every=2] [victim=1100_1] [at=20] [distance=1.8] [health=1] [boxes=no] [sub=1]
                 [place=PATH] [tall=4.6] [x=1.2] [columns=6] [width=330] [height=220]
          skill  CHARACTER PICTURE play="mash*30 jump wait*8 attack" [style=1] [...]

        PATH is a resource path: Maps/Map4/Terrain/KilnStreet. A figure's may go on with things to wear, each after a
        colon. A clip may go on with others that follow it, each after a plus; with columns=0 every figure is shown
        once in each clip, side by side. A skill's ID is like 1_Skill1_2 and a CHARACTER like 1_1; times are frames
        of 1/30 s, and Sparring.Play lists the words of a script.
        """
    );
    return 2;
}

// Splitting at the first equals sign alone keeps later ones in the value: a=b=c gives a and b=c. A
// word without one gets an empty value, and a name given twice makes ToDictionary throw.
var options = new Options(
    args.Skip(3).Select(text => text.Split('=', 2)).ToDictionary(pair => pair[0], pair => pair.ElementAtOrDefault(1) ?? "")
);
// An unknown kind ends in an exception, not in the usage text.
return args[0] switch
{
    "place" => PlacePicture.Paint(args[1], args[2], options),
    "nodes" => NodesPicture.Paint(args[1], args[2], options),
    "figure" => FigurePicture.Paint(args[1], args[2], options),
    "skill" => SkillPicture.Paint(args[1], args[2], options),
    "icon" => IconPicture.Paint(args[1], args[2], options),
    "effect" => EffectPicture.Paint(args[1], args[2], options),
    _ => throw new ArgumentException($"There is no kind of picture called {args[0]}"),
};
