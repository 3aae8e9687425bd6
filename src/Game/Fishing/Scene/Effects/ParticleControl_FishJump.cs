using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The splash where a fish leaves or enters the water. It hides itself.</summary>
public sealed class ParticleControl_FishJump : Component
{
    const float Length = 2;

    float m_iPlayingTime;

    public void Show(float x, float y, float z)
    {
        Object.SetActive(false);
        Object.Position = new(x, y, z);
        m_iPlayingTime = 0;
        Object.SetActive(true);
    }

    public void Hide() => Object.SetActive(false);

    public override void Update()
    {
        if ((m_iPlayingTime += GameTime.Delta) >= Length)
            Hide();
    }
}
