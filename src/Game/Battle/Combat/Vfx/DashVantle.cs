/*
 * Spawns afterimages of a character while one of its clips is inside a configured time window.
 * Begin must run first, as it supplies the settings, the clips and the template; until then
 * OnFrame does nothing. Each frame then refreshes the remembered place, spawns at most one image
 * and ages the live ones. An image moves between the live list and the pool, so that it can be
 * used again until the template changes or the component is destroyed.
 */
namespace Vitrail.Battle;

/// <summary>Leaves fading images of a character behind it while it plays certain stretches of certain clips.</summary>
public sealed class DashVantle : Component
{
    /// <summary>What comes after it in a clip's name is a variant.</summary>
    private const char NameEnd = '-';

    /// <summary>
    /// Live images, oldest first, because Make appends.
    /// </summary>
    private readonly List<Illusion> illus = [];
    /// <summary>
    /// Inactive images, all made from the current template; Begin empties the pool when the
    /// template changes.
    /// </summary>
    private readonly Stack<Illusion> pool = [];
    /// <summary>
    /// Windows in seconds, keyed by the clip's name without its variant.
    /// </summary>
    private readonly Dictionary<string, (float Start, float End)> mapFrameData = [];
    private VfxAction.DashVantleVfx? settings;
    private SceneObject? template;
    private Material? material;
    private ClipPlayer? animation;
    private float instanceLiveTime,
        reservedTime,
        countCD,
        countReservedTime;
    /// <summary>
    /// The place where the next image appears. Remember refreshes it only at intervals.
    /// </summary>
    private Vector3 lastPos,
        lastRot;

    public int Count => illus.Count;

    /// <summary>Continues with new settings. Images created from the same template are reused.</summary>
    public void Begin(VfxAction.DashVantleVfx newSettings, ClipPlayer clips)
    {
        // Must come before Forget, which destroys pooled images only. A live image of the old
        // template would otherwise enter the pool later and be reused for the new one.
        RecycleAll();
        (settings, animation, material) = (newSettings, clips, newSettings.mat);
        if (template != newSettings.vantle)
            Forget();
        template = newSettings.vantle;
        // Counted in frames at 30 per second, so a vantleTtl of 15 gives 0.5 seconds.
        instanceLiveTime = FrameAndSecondsConverter._30Fps.FramesToSeconds(newSettings.vantleTtl);
        reservedTime = FrameAndSecondsConverter._30Fps.FramesToSeconds(newSettings.reservedTime);
        mapFrameData.Clear();
        // Frames become seconds because FindState compares them with the clip's time. If a clip is
        // listed twice, the last window wins.
        foreach (var data in newSettings.frameDatas)
            mapFrameData[data.anim] = (data.start / Clip.FramesPerSecond, data.end / Clip.FramesPerSecond);
    }

    /// <summary>The first surface below an object.</summary>
    public static Surface? findSkinnedMesh(SceneObject root) =>
        root.Children.Select(child => child.GetInChildren<Surface>(includeInactive: true)).FirstOrDefault(surface => surface != null);

    protected override void OnFrame()
    {
        if (settings == null)
            return;
        Remember();
        // Runs down outside the windows too, so a dash that begins after a long pause gets its
        // first image at once.
        countCD -= Clock.Delta;
        if (countCD < 0 && FindState() is { } state)
        {
            if (illus.Count > settings.maxVantle)
                Recycle(illus[0]);
            Make(state);
            // A spawnRate of 20 leaves 0.05 seconds between images.
            countCD = 1f / settings.spawnRate;
        }
        // Backwards, because Fade may remove the image at the current index.
        for (var i = illus.Count - 1; i >= 0; i--)
            Fade(illus[i]);
    }

    protected override void OnDeactivated() => RecycleAll();

    protected override void OnDestroyed() => Forget();

    /// <summary>New images lag behind by as much as the place is kept.</summary>
    private void Remember()
    {
        // With a reservedTime of 0 the place is refreshed on every frame that takes time, and
        // images appear where the character is now.
        countReservedTime -= Clock.Delta;
        if (countReservedTime >= 0)
            return;
        (lastPos, lastRot) = (Transform.Position, Transform.Euler);
        countReservedTime = reservedTime;
    }

    /// <summary>
    /// Both ends of a window are exclusive. The first enabled state that fits is taken, and without
    /// a template there is none.
    /// </summary>
    private ClipState? FindState() =>
        template == null
            ? null
            : animation!.States.FirstOrDefault(state =>
                state.Enabled
                && mapFrameData.TryGetValue(BaseName(state), out var window)
                && state.Time > window.Start
                && state.Time < window.End
            );

    /// <summary>
    /// "dash-2" gives "dash", so variants share one window and one pose.
    /// </summary>
    private static string BaseName(ClipState state) => state.Name.Split(NameEnd)[0].Trim();

    private void Make(ClipState state)
    {
        if (!pool.TryPop(out var image))
            image = new(template!, Owner.Layer);
        // Everything is set anew, since a pooled image still has the place, pose and materials of
        // its last use.
        image.Duration = instanceLiveTime;
        image.Object.Transform.Position = lastPos;
        image.Object.Transform.Euler = lastRot;
        image.Object.Active = true;
        image.ApplyMaterial(Owner, material, settings!);
        image.Pose(BaseName(state), state.NormalizedTime);
        illus.Add(image);
    }

    private void Fade(Illusion image)
    {
        image.Duration -= Clock.Delta;
        // Takes the time lived so far: with 0.5 seconds in total and 0.4 left, the curve is read
        // at 0.1 of 0.5. Without a result the alpha stays as it is.
        if (settings!.alphaOverLifetime.Over(instanceLiveTime - image.Duration, instanceLiveTime) is { } alpha)
            image.SetFloat(settings.alphaName, alpha);
        if (image.Duration < 0)
            Recycle(image);
    }

    private void Recycle(Illusion image)
    {
        illus.Remove(image);
        // An image whose object was destroyed elsewhere leaves the list but must not enter the
        // pool.
        if (!image.Object.IsAlive)
            return;
        image.Object.Active = false;
        pool.Push(image);
    }

    private void RecycleAll()
    {
        while (illus.Count > 0)
            Recycle(illus[0]);
    }

    private void Forget()
    {
        foreach (var image in pool)
            image.Object.Destroy();
        pool.Clear();
    }

    /// <summary>One image: a figure that stands still.</summary>
    private sealed class Illusion
    {
        private readonly ClipPlayer? player;
        private readonly List<Material> mats = [];

        public Illusion(SceneObject template, int layer)
        {
            Object = Templates.Instantiate(template);
            // Sorted one step behind the figures and without a shadow, so that an image doesn't
            // cover the character.
            Object.SetLayerOfAll(layer);
            player = Object.GetInChildren<ClipPlayer>(includeInactive: true);
            foreach (var figure in Object.GetAllInChildren<Figure>(includeInactive: true))
                (figure.SortOrder, figure.Shadow) = (WorldOrder.Figures - 1, 0);
        }

        public SceneObject Object { get; }

        /// <summary>Seconds left.</summary>
        public float Duration { get; set; }

        /// <summary>Applies the material to the chosen parts and to what the character wears there.</summary>
        public void ApplyMaterial(SceneObject character, Material? material, VfxAction.DashVantleVfx settings)
        {
            // Drops the materials of the previous use. If no material is given the list stays
            // empty, and SetFloat then changes nothing.
            mats.Clear();
            if (material == null)
                return;
            if (settings.bodyMat)
                ApplyMaterial(character, settings.bodyRendererName, material);
            if (settings.headMat)
                ApplyMaterial(character, settings.headRendererName, material);
            if (!settings.weaponMat)
                return;
            ApplyMaterial(character, settings.weaponRendererName, material);
            ApplyMaterial(character, HeroVisuals.ShieldSurface, material);
        }

        /// <summary>
        /// Freezes the figure at one moment of the clip by setting its speed to 0. Without a player
        /// or a clip of that name, the pose stays unchanged.
        /// </summary>
        public void Pose(string clip, float normalizedTime)
        {
            if (player?.Find(clip) is not { } state)
                return;
            player.Play(clip);
            (state.NormalizedTime, state.Speed) = (normalizedTime, 0);
        }

        public void SetFloat(string property, float value)
        {
            foreach (var material in mats)
                material.SetFloat(property, value);
        }

        private void ApplyMaterial(SceneObject character, string name, Material material)
        {
            if (Object.FindDeepChild(name)?.Get<Surface>() is not { } part)
                return;
            // Dresses the part only if the character wears a different mesh there, such as another
            // weapon.
            if (character.FindDeepChild(name)?.Get<Surface>() is { } worn && worn.Mesh != part.Mesh)
                part.Wear(worn, Object);
            part.SharedMaterials = [material];
            // Read after the assignment, so that SetFloat fades the materials that the part now
            // has.
            mats.AddRange(part.Materials);
        }
    }
}
