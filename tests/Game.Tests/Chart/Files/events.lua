function onSongStart()
	triggerEvent('Lyric', 'line', 'The lanterns fall')
end

function onStepHit()
	if curStep == 18 then
		cameraShake('game', 0.05, 0.2)
	end
	if curStep >= 64 and curStep < 68 then
		doTweenZoom('z', 'camGame', 1.2, 0.5, 'linear')
	end
end
