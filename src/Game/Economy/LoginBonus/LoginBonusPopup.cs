using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Economy;

/// <summary>All days of a campaign: what was taken, what waits, and what is to come.</summary>
public sealed class LoginBonusPopup : Component
{
    public const string Path = "loginbonus/LoginBonusPopup";

    /// <summary>Switched on while it is open.</summary>
    public GameObject content = null!;

    /// <summary>The days stand in rows of so many. Those of the last row share its width.</summary>
    public int daysInRow = 3;

    /// <summary>The parent of the rows.</summary>
    public GameObject container = null!;

    /// <summary>A row without days, switched off.</summary>
    public GameObject rowTemplate = null!;

    /// <summary>A <see cref="LoginBonusItem"/>, switched off.</summary>
    public GameObject itemTemplate = null!;
    public Label? loginDayTxt;
    public GameObject? btnClaim;

    /// <summary>In the place of the button when nothing waits.</summary>
    public GameObject? farewell;

    private readonly List<LoginBonusItem> items = [];
    private LoginBonusMaster? loginBonus;
    private string shownBonusId = "";
    private int? firstDay;

    /// <summary>Opens what <see cref="Prepare"/> has filled.</summary>
    public void Show()
    {
        content.SetActive(true);
        RefreshClaimButton();
    }

    public void Prepare(LoginBonusMaster bonus)
    {
        loginBonus = bonus;
        var days = bonus.GetCurrentDays();
        if (bonus.id != shownBonusId || days.FirstOrDefault()?.day != firstDay)
            Fill(bonus, days);
        (shownBonusId, firstDay) = (bonus.id, days.FirstOrDefault()?.day);
    }

    public void Hide() => content.SetActive(false);

    /// <summary>Takes the first thing that waits.</summary>
    public void Claim()
    {
        items.Find(item => item.HasRewardToClaim())?.ClaimReward();
        RefreshClaimButton();
    }

    public void RefreshClaimButton()
    {
        bool isWaiting = loginBonus?.HasRewardToClaim() == true;
        btnClaim?.SetActive(isWaiting);
        farewell?.SetActive(!isWaiting);
    }

    private void Fill(LoginBonusMaster bonus, List<LoginBonusDayMaster> all)
    {
        foreach (var row in container.Children)
            if (row.IsSwitchedOn)
                row.Destroy();
        items.Clear();
        foreach (var days in all.Chunk(daysInRow))
        {
            var row = rowTemplate.Copy(container);
            row.SetActive(true);
            foreach (var day in days)
                AddItem(row, bonus.id, day);
        }
        loginDayTxt?.Say(() =>
            string.Format("Login Day: {0}".Translated(), LocalProgressStore.GetLoginDay(bonus.id))
        );
    }

    private void AddItem(GameObject row, string bonusId, LoginBonusDayMaster day)
    {
        var made = itemTemplate.Copy(row);
        made.SetActive(true);
        var item = made.Get<LoginBonusItem>()!;
        item.Init(bonusId, day, RefreshClaimButton);
        items.Add(item);
    }
}
