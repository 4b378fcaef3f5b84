using System.Globalization;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Economy;

/// <summary>Switches one boost on for the next song, which takes one item, and off again, which gives it back.</summary>
public sealed class BoostItem : Component
{
    private const float SlowestRate = 0.5f;
    private const float FastestRate = 3;

    public BoostItemKind boostType;
    public Button? button;

    /// <summary>What it does, such as "x2".</summary>
    public Label? txtInfo;

    /// <summary>Shown instead of the number when there is none left.</summary>
    public GameObject? more;

    /// <summary>How many the player has.</summary>
    public Label? txtNum;

    /// <summary>Chooses how fast the notes are; only on that boost.</summary>
    public Slider? slider;

    /// <summary>In the place of the slider.</summary>
    public GameObject? explanation;

    private int Count
    {
        get => LocalProgressStore.GetBoostItemCount(boostType);
        set => LocalProgressStore.SetBoostItemCount(boostType, value);
    }

    private bool IsOn => ActiveBoosts.IsOn(boostType);

    /// <summary>Where the slider stands, and what is written at its knob.</summary>
    public static float RateAt(float value) =>
        MathF.Floor((SlowestRate + value * (FastestRate - SlowestRate)) * 10 + 0.001f) / 10;

    public static string WriteRate(float rate) =>
        "x" + rate.ToString("0.0", CultureInfo.CurrentCulture);

    /// <summary>Counts have changed elsewhere.</summary>
    public static void UpdateAll()
    {
        foreach (var item in World.Current.FindAll<BoostItem>())
            item.UpdateBoostItemData();
    }

    public void OnBtnClick()
    {
        if (IsOn)
            OnDeactive();
        else
            OnActive();
    }

    public void OnActive()
    {
        if (!Balance.PayBoost(boostType, () => ActiveBoosts.SwitchOn(boostType)))
        {
            ToastManager.Instance.showToast("Not enough item!!!".Translated());
            ShopController.Instance.OpenShopForHelp(boostType);
            return;
        }
        ToastManager.Instance.Confirm(
            string.Format("{0} is activated!".Translated(), NameOf(boostType).Translated())
        );
        UpdateAll();
    }

    public void OnDeactive()
    {
        World.Preferences.SaveTogether(() =>
        {
            Count++;
            ActiveBoosts.SwitchOff(boostType);
        });
        UpdateAll();
    }

    public void UpdateBoostItemData()
    {
        button?.IsSelected = IsOn;
        txtNum?.Count(Count);
        more?.SetActive(Count == 0 && !IsOn);
        txtInfo?.Text = boostType switch
        {
            BoostItemKind.Health => "x"
                + GameConfig.BOOST_HEALTH_RATE.ToString(CultureInfo.CurrentCulture),
            BoostItemKind.Speed => WriteRate(ActiveBoosts.GetSpeedRate()),
            _ => "",
        };
        slider?.GameObject.SetActive(IsOn);
        explanation?.SetActive(!IsOn);
    }

    /// <summary>Not every way to play has room for every boost.</summary>
    public void CheckAndShowBoostItem() =>
        GameObject.SetActive(
            boostType switch
            {
                BoostItemKind.LuckyStar => PresentPlay.ins?.HasLuckyStars == true,
                BoostItemKind.GhostTap => PresentPlay.ins?.PlayedTraits.HasGhostTaps == true,
                _ => true,
            }
        );

    public void OnSliderValueChange()
    {
        float rate = RateAt(slider!.Value);
        LocalProgressStore.SetCustomBoostSpeedRate(rate);
        txtInfo?.Text = WriteRate(rate);
    }

    internal static string NameOf(BoostItemKind kind) =>
        kind switch
        {
            BoostItemKind.Health => "Boost Health",
            BoostItemKind.GhostTap => "Ghost Tap",
            BoostItemKind.LuckyStar => "Lucky Star",
            _ => "Item Speed",
        };

    protected override void OnEnabled()
    {
        float rate = LocalProgressStore.GetCustomBoostSpeedRate();
        slider?.SetSilently((rate - SlowestRate) / (FastestRate - SlowestRate));
        UpdateBoostItemData();
    }
}
