using System.Numerics;
using Ostrelle.Engine;

namespace Ostrelle.Game;

/// <summary>The lure: its model and the record in use. Sits on the holder, which <see cref="lureControl"/> moves.</summary>
public sealed class LureManager : Component
{
    public static LureManager? Instance => Living<LureManager>.One;

    public lureControl lureCon = null!;

    /// <summary>The model on the holder.</summary>
    public SceneObject? lureObject { get; private set; }

    /// <summary>The fight takes its bonuses from here.</summary>
    public LureData? lureData { get; private set; }

    public override void Start() => SetLureType();

    /// <summary>Without an equipped lure the first of the catalogue hangs there.</summary>
    public void SetLureType()
    {
        lureData = Player.Instance.GetEquippedLureData() ?? Player.Instance.inventory.GetLureDataFromIndex(0);
        if (lureObject is not null || lureData is null)
            return;
        lureObject = AssetBundleMgr.LoadABPrefab("Assets/AB_Prefab/Lure_prefab/", lureData.abPrefabPath, Object);
        lureObject.LocalScale = new(0.6f);
        lureObject.SetLayerRecursively(Object.Layer);
    }

    public void ChangeLure()
    {
        Objects.DestroyNow(lureObject);
        lureObject = null;
        Object.LocalRotation = Quaternion.Identity;
        SetLureType();
    }

    public void LureShot() => lureCon.Cast();

    /// <summary>The lure hangs on its holder again.</summary>
    public void EnableLureBody()
    {
        if (lureObject is null)
            return;
        lureObject.LocalPosition = default;
        lureObject.SetActive(true);
        lureCon.Stop();
    }

    public void EnableObject()
    {
        EnableLureBody();
        lureCon.ResetLurePos();
    }

    public void DisableObject()
    {
        lureObject?.SetActive(false);
        Object.LocalRotation = Quaternion.Identity;
    }

    /// <summary>Hangs the lure on the rod's tip, or frees it.</summary>
    public void ConnectRodEdge(bool bConnect)
    {
        lureCon.Stop();
        lureCon.IsConnected = bConnect;
        if (!bConnect)
            Object.LocalRotation = Quaternion.Identity;
    }
}
