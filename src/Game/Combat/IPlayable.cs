namespace Quenmara;

/// <summary>A part of what a clash shows. The parts of a level start together, and the next level waits for all of them.</summary>
public interface IPlayable
{
    void Play();

    /// <summary>Asked only after it was played.</summary>
    bool IsFinished();

    /// <summary>Hangs a part on a numbered moment of this one, which then waits for it too.</summary>
    void AddTrigger(uint triggerType, IPlayable animation) { }

    /// <summary>It counts as finished after so many moments; with 0 nobody waits for it.</summary>
    void SetFinishedTriggerCount(uint triggerCount);

    /// <summary>To be heard when it starts.</summary>
    void SetAudioClip(AudioManager audioManager, Sound audioClip);

    /// <summary>Takes away what it has made, wherever that is.</summary>
    void Destroy() { }
}
