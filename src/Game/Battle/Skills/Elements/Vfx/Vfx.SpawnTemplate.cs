/*
 * Takes an effect object from the pool, places it through VfxPlacement and gives it back when its
 * time is over or it is destroyed. If the caster's state or weapon doesn't fit, the constructor
 * takes no object, and only the clock runs until the time is over. DestroyVfx returns the object
 * at once, or starts the Fadeout animation and leaves the return to a task. Once the object is
 * returned, isVfxDestroyed keeps the other methods from touching it, since the pool may have
 * handed it to another user.
 */
namespace Vitrail.Battle;

public sealed partial class Vfx
{
    /// <summary>Positions an effect, keeps it following, and returns it to the pool when it ends.</summary>
    public sealed class SpawnTemplate : Logic
    {
        private const string Fadeout = "Fadeout";
        private const float FadeoutCheck = 0.1f;

        /// <summary>
        /// Placement and effect are both null when the constructor returns early, so the methods
        /// test for that first.
        /// </summary>
        private readonly VfxPlacement? placement;
        private readonly SceneObject? effect;
        private readonly StateAnimator? animator;
        private WeaponTrail? trail;
        private float elapsed,
            animatorSpeed;
        private bool isInterrupted,
            isFadingOut,
            isPaused,
            isVfxDestroyed;

        public SpawnTemplate(
            VfxAction.SpawnTemplateVfx settings,
            float timeToLive,
            Skills.Environment environment,
            Skills.Character caster,
            SkillCastingSource castingSource,
            Skill? parentSkill,
            TemplateArgs? templateArgs
        )
        {
            TimeToLive = timeToLive;
            if (!IsShown(settings.ShowCharacterState(), caster) || settings.proxyMode && caster.WeaponVisualId() == 0)
                return;

            effect = SimplePoolVfx.Instance.InstantiateObject(FindTemplate(settings, environment, caster));
            Effects.TakeColors(effect, caster.SceneObject);
            animator = effect.GetInChildren<StateAnimator>();
            trail = FindTrail(effect);
            // Placed before the emitter restarts and the trail is activated, so that neither
            // begins where the pooled object last lay.
            placement = new(settings.attachment, effect, environment, caster, castingSource, parentSkill, templateArgs);
            effect.GetInChildren<ParticleEmitter>()?.Restart();
            if (trail is { IsInitialized: false })
                trail.Activate();
        }

        /// <summary>The effect as it lies in the scene; null when the caster wasn't where it must be, or lacks the weapon that has it.</summary>
        public Transform? Vfx => effect?.Transform;
        public float TimeToLive { get; private set; }
        public bool IsReturned => isVfxDestroyed;
        /// <summary>
        /// Without an animator the end of the time is enough. With one, the fade-out must have
        /// started and played through, so the effect can outlast TimeToLive.
        /// </summary>
        public bool IsFinish => isVfxDestroyed || (animator == null ? IsTimeOver : isFadingOut && IsFadedOut);

        private bool IsTimeOver => isInterrupted || elapsed >= TimeToLive;
        /// <summary>
        /// Having no current state counts as faded out, as does a normalized time of 1 or more.
        /// </summary>
        private bool IsFadedOut => animator!.Current() is not { NormalizedTime: < 1 };

        public void Update(float dt)
        {
            elapsed += dt;
            if (effect == null || isVfxDestroyed)
                return;
            placement!.Follow(VfxAction.UpdateType.Update);
            // The trail needs its own time to fade: with 2 seconds to live and a fade of 0.5 it is
            // stopped at 1.5. Clearing the field makes this happen once.
            if (trail != null && elapsed >= TimeToLive - trail.FadeOutDuration)
            {
                trail.StopSmoothly();
                trail = null;
            }
            if (IsTimeOver)
                DestroyVfx();
        }

        public void LateUpdate(float dt)
        {
            if (!isVfxDestroyed)
                placement?.Follow(VfxAction.UpdateType.LateUpdate);
        }

        /// <summary>
        /// A paused effect is returned without a fade-out, because its animator stands at speed 0
        /// and would not get through it. Without an animator the flag alone makes IsFinish true,
        /// and the object stays in the scene until DestroyVfx is called, by Vfx.Interrupt or by the
        /// timer in Vfx.DestroyInTime.
        /// </summary>
        public void Interrupt()
        {
            isInterrupted = true;
            if (isPaused)
                Return();
            else if (animator != null)
                DestroyVfx();
        }

        /// <summary>At once, or after its last movement when it has one.</summary>
        public void DestroyVfx()
        {
            if (effect == null || isVfxDestroyed || isFadingOut)
                return;
            // True both when there is no animator and when it can't play the fade-out.
            if (animator?.Play(Fadeout) != true)
            {
                Return();
                return;
            }
            isFadingOut = true;
            // Runs as a task, so the return doesn't depend on further calls of Update.
            Tasks.Run(ReturnFadedOut(), owner: effect);
        }

        /// <summary>
        /// Both clocks follow this: Update compares with the new value, and Vfx.DestroyInTime waits
        /// for the seconds that were added.
        /// </summary>
        public void IncreaseTimeToLiveBy(float seconds) => TimeToLive += seconds;

        public void SetVfxPosition(Vector2 position, Quaternion rotation)
        {
            if (effect == null || isVfxDestroyed)
                return;
            effect.Transform.Position = position;
            effect.Transform.Rotation = rotation;
        }

        public void PauseForLockFrame()
        {
            // A second pause must not get through, or it would save the speed 0 as the one to go
            // back to.
            if (effect == null || isVfxDestroyed || isPaused)
                return;
            isPaused = true;
            SetPace(0);
            if (animator == null)
                return;
            animatorSpeed = animator.Speed;
            animator.Speed = 0;
        }

        public void UnpauseForLockFrame()
        {
            if (!isPaused)
                return;
            isPaused = false;
            // The parts go back to a time scale of 1, the animator to the speed it had before the
            // pause.
            SetPace(1);
            animator?.Speed = animatorSpeed;
        }

        private static bool IsShown(VfxAction.SpawnTemplateVfx.State state, Skills.Character caster) =>
            state switch
            {
                VfxAction.SpawnTemplateVfx.State.Ground => caster.IsOnGround,
                VfxAction.SpawnTemplateVfx.State.Air => !caster.IsOnGround,
                _ => true,
            };

        private static SceneObject FindTemplate(
            VfxAction.SpawnTemplateVfx settings,
            Skills.Environment environment,
            Skills.Character caster
        )
        {
            if (!settings.proxyMode)
                return settings.vfxTemplate ?? throw new InvalidOperationException($"There is no effect \"{settings.vfxPath}\"");
            var weapon = caster.WeaponVisualId();
            return environment.FindTemplateByName(caster.CharacterId, weapon, settings.proxyName)
                ?? throw new InvalidOperationException($"Weapon {weapon} of {caster.CharacterId} has no effect \"{settings.proxyName}\"");
        }

        /// <summary>The first trail, activating its object if it is hidden. Other trails stay inactive.</summary>
        private static WeaponTrail? FindTrail(SceneObject effect)
        {
            var found = effect.GetInChildren<WeaponTrail>();
            foreach (var child in effect.Children)
            {
                if (found != null)
                    break;
                found = child.GetInChildren<WeaponTrail>();
                if (found != null)
                    child.Active = true;
            }
            foreach (var other in effect.GetAllInChildren<WeaponTrail>())
                if (other != found)
                    other.Deactivate();
            return found;
        }

        private IEnumerator<Wait> ReturnFadedOut()
        {
            // Waits before the first test, so the object stays for about 0.1 seconds at least and
            // is returned up to about 0.1 seconds after the movement ends. If it is returned in
            // the meantime, the loop stops and Return does nothing.
            do yield return Wait.Seconds(FadeoutCheck);
            while (!isVfxDestroyed && !IsFadedOut);
            Return();
        }

        /// <summary>The next user must get the effect unpaused.</summary>
        private void Return()
        {
            if (effect == null || isVfxDestroyed)
                return;
            // Must come before the object goes back, as it still changes the animator and the
            // parts.
            UnpauseForLockFrame();
            isVfxDestroyed = true;
            SimplePoolVfx.Instance.ReturnPool(effect);
        }

        private void SetPace(float timeScale)
        {
            foreach (var part in effect!.GetAllInChildren<EffectPart>())
                part.TimeScale = timeScale;
        }
    }
}
