namespace Vitrail.Foundation.SceneParts;

// Components that hold the settings of developers' scenes and have no behavior.

public sealed class ZipTest : Component
{
    public string sampleText = "";
}

public sealed class TestEffect : Component
{
    public int childCount;

    public bool IsAvailable => false;
}

public sealed class RotationDisplay : Component
{
    public bool showBaseAxes;
    public List<Axis> axes = [];

    public sealed class Axis
    {
        public string name = "";
        public Vector3 value = Vector3.One;
        public Color color = Color.White;
        public bool dragMode;
    }
}
