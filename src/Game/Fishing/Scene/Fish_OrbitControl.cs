/*
 * Turns and scales a ModelView from touch input. Build adds the control to the fish's own object,
 * keeps the unscaled size and routes presses to OnPress; Begin must follow, as it sets the home
 * rotation and a scale of 1. OnPress keeps the held flag, and while it is set Update turns with
 * one touch or pinches with two.
 */
using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>Turns a fish under the player's finger. Two fingers change its size, two quick taps put it back.</summary>
public sealed class Fish_OrbitControl : Component
{
    const float UnitsForDegree = 1.5f, DoubleTap = 0.3f, ScaleStep = 0.1f, Smallest = 0.5f, Largest = 2;

    ModelView fish = null!;
    Vector3 home;
    float width, height, scale, _initTouchDist, _fTime;
    bool _isPress;

    public static Fish_OrbitControl Build(ModelView fish)
    {
        var control = fish.Object.Add<Fish_OrbitControl>();
        (control.fish, control.width, control.height) = (fish, fish.Width, fish.Height);
        (fish.TakesInput, fish.Held) = (true, control.OnPress);
        return control;
    }

    /// <summary>How a fish is seen before anybody turns it.</summary>
    public void Begin(Vector3 rotation)
    {
        home = rotation;
        PutBack();
    }

    public override void Update()
    {
        // Runs on without a press too, since it measures the time from one tap's start to the
        // next.
        _fTime += GameTime.Delta;
        if (!_isPress)
            return;
        // A move of 15 units turns the fish by 10 degrees; vertical movement goes to X, horizontal
        // to Y.
        if (Input.Touches is [var finger])
            fish.Rotation -= new Vector3(finger.Delta.Y, finger.Delta.X, 0) / UnitsForDegree;
        else if (Input.Touches is [var one, var other])
            Pinch(Vector2.Distance(one.Position, other.Position));
    }

    /// <summary>
    /// A press still marked as held would keep the next one from counting as a tap.
    /// </summary>
    public override void OnDisabled() => _isPress = false;

    void OnPress(SceneObject touched, bool isDown)
    {
        // the second finger of two is no second tap
        var isTap = isDown && !_isPress;
        _isPress = isDown;
        if (!isTap)
            return;
        Tweens.Stop(fish.Object);
        if (_fTime < DoubleTap)
            PutBack();
        _fTime = 0;
    }

    void Pinch(float distance)
    {
        // Only the direction counts: each update with a changed distance is one step of 0.1, and
        // an unchanged distance leaves the size alone.
        if (distance != _initTouchDist)
            SetScale(Math.Clamp(scale + (distance > _initTouchDist ? ScaleStep : -ScaleStep), Smallest, Largest));
        _initTouchDist = distance;
    }

    void PutBack()
    {
        fish.Rotation = home;
        SetScale(1);
    }

    void SetScale(float value)
    {
        scale = value;
        fish.SetSize(width * scale, height * scale);
    }
}
