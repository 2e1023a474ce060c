namespace Vitrail.Foundation;

public enum MotionPropertyType
{
    Color = 0,
    Vector = 1,
    Float = 2,
    Range = 3,

    /// <summary>Where a texture is on its triangles.</summary>
    TexEnv = 4,
}

public enum TextureMotionType
{
    scroll = 0,
    scale = 1,
    flipbook = 2,
}

/// <summary>Moves one property of a material with the time.</summary>
public sealed class MotionLayer
{
    /// <summary>The place in the renderer's materials.</summary>
    public int mMaterialID;
    public string mShaderProperty = "";
    public MotionPropertyType mMotionProperty;

    /// <summary>Numbers have this one only.</summary>
    public Curve mAnimCurveX = Endless();
    public Curve mAnimCurveY = Endless();
    public TextureMotionType mTextureMotionType;
    public float mSpeed = 1;
    public Gradient mGradient = new();

    /// <summary>Flip-book settings. They have no effect: a flip-book layer moves like a scrolling one.</summary>
    public int mRows,
        mCollumns,
        mStartFrame,
        mEndFrame;

    public Vector2 EvaluateVector2(float pTime) => new(mAnimCurveX.Sample(mSpeed * pTime), mAnimCurveY.Sample(mSpeed * pTime));

    public float EvaluateFloat(float pTime) => mAnimCurveX.Sample(mSpeed * pTime);

    public Color EvaluateColor(float pTime) => mGradient.Sample(mSpeed * pTime % 1);

    /// <summary>What is driven; layers that agree in it work together.</summary>
    internal (int, MotionPropertyType, string, TextureMotionType) Target =>
        (mMaterialID, mMotionProperty, mShaderProperty, mTextureMotionType);

    private static Curve Endless()
    {
        var line = Curve.Line(0, 0, 1, 1);
        line.Wrap = CurveWrap.Loop;
        return line;
    }
}
