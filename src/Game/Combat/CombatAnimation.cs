/*
 * Gives the steps of a clash one way to run: Play calls the subclass's Start, then sounds the clip
 * if SetAudioClip has supplied one.
 */
namespace Quenmara;

/// <summary>What all parts of a clash have in common.</summary>
public abstract class CombatAnimation : IPlayable
{
    AudioManager? audioManager;
    Sound? audioClip;

    /// <summary>Nobody waits for it.</summary>
    protected bool autoFinished { get; private set; }

    public void Play()
    {
        Start();
        if (audioClip != null) audioManager!.PlaySound(audioClip);
    }

    protected abstract void Start();

    public abstract bool IsFinished();

    /// <summary>
    /// Zero triggers sets autoFinished, and a later call with another count clears it.
    /// </summary>
    public virtual void SetFinishedTriggerCount(uint triggerCount) => autoFinished = triggerCount == 0;

    public void SetAudioClip(AudioManager audioManager, Sound audioClip) => (this.audioManager, this.audioClip) = (audioManager, audioClip);
}
