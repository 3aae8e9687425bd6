using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The lens through which the lobby's background is seen. It draws near when the player leaves for the water.</summary>
public sealed class CameraFadeControl : Component
{
    const float UsualView = 40;

    float m_fEndValue;
    float m_fChangeValuePerSecond;
    bool m_bisPlayingZoom;

    /// <summary>Degrees; half of them bring everything about twice as near.</summary>
    public float fieldOfView
    {
        get;
        set
        {
            field = value;
            var nearness = Half(UsualView) / Half(value);
            Object.LocalScale = new(nearness, nearness, 1);
        }
    } = UsualView;

    public void StartZoom(float startValue, float endValue, float duration)
    {
        m_fEndValue = endValue;
        m_fChangeValuePerSecond = (endValue - startValue) / duration;
        fieldOfView = startValue;
        m_bisPlayingZoom = true;
    }

    public override void Update()
    {
        if (!m_bisPlayingZoom)
            return;
        var next = fieldOfView + GameTime.Delta * m_fChangeValuePerSecond;
        m_bisPlayingZoom = m_fChangeValuePerSecond < 0 ? next > m_fEndValue : next < m_fEndValue;
        fieldOfView = next;
    }

    static float Half(float degrees) => MathF.Tan(degrees * MathF.PI / 360);
}
