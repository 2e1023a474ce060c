namespace Vitrail.Collection;

/// <summary>The effects that a pet's figure carries on its joints. A figure file lists it among its components.</summary>
public sealed class PetEffectEditor : Component
{
    public List<EffectJointInfo> fx = [];

    private List<SceneObject> showOff = [];

    /// <summary>Show-off effects appear only in previews, never in battles.</summary>
    public static void CheckEnableShowOffFx(SceneObject model, bool isShowOff) =>
        model.Get<PetEffectEditor>()?.showOff.ForEach(effect => effect.Active = isShowOff);

    protected override void OnCreated()
    {
        showOff = [];
        foreach (var info in fx)
        {
            if (Attach(info) is { } effect && info.isShowOff)
                showOff.Add(effect);
        }

        CheckEnableShowOffFx(Owner, false);
    }

    private SceneObject? Attach(EffectJointInfo info) =>
        info.template.Length > 0 && Owner.FindDeepChild(info.joint) is { } joint
            ? TemplateUtils.InstantiateTemplate(joint, info.template)
            : null;

    public sealed class EffectJointInfo
    {
        public string joint = "";

        /// <summary>The path of an effect.</summary>
        public string template = "";
        public bool isShowOff;
    }
}
